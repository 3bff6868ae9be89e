import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type {
  BuilderCard,
  BuilderLeg,
  BuilderSubCard,
  SelectedOptions,
} from '#/services/betBuilder/experienceDocuments';
import type { Market, Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { findPlayerMarkets, statisticOf, titleOf } from '../live/playerMarkets.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { choiceIdOf, toChoice } from './choices.ts';
import { listPeriods, typeIn } from './periods.ts';

/** A card and what can be chosen on it. */
export interface DealtCard {
  card: BuilderCard;
  choices: Choice[];
}

type Deal = (world: World, event: SportEvent, id: string, selected: SelectedOptions) => DealtCard | undefined;

const toLeg = (
  { marketId }: Market,
  { selectionId }: Runner,
  label: string,
  accessibilityLabel = label,
): BuilderLeg => ({
  choiceId: choiceIdOf({ marketId, selectionId }),
  label,
  accessibilityLabel,
});

const toChoices = (world: World, market: Market, runners = market.runners) =>
  runners.map((runner) => toChoice(world, market, runner));

/** The option that was asked for, or the first one that there is. */
const choose = <Option>(options: readonly Option[], asked: Option | undefined) =>
  options.find((option) => option === asked) ?? options[0];

const results = ['MONEY_LINE', 'WIN_DRAW_WIN'];

/** Which team wins the event, or a part of it. */
const dealTeamChoice: Deal = (world, event, id, selected) => {
  const markets = findOpenMarkets(world, event.marketIds);
  const periods = listPeriods(markets, results);
  const period = choose(periods, selected.periods?.[0]);
  const market = markets.find(
    ({ marketType }) => period && results.some((kind) => marketType === typeIn(period, kind)),
  );
  if (!market || !period) return undefined;
  const runners = market.runners.filter(({ side }) => side === 'home' || side === 'away');
  const legs = runners.map((runner) => {
    const { abbreviation, name } = event[runner.side === 'home' ? 'home' : 'away'];
    return toLeg(market, runner, abbreviation, name);
  });
  const options = { selectedOptions: { periods: [period] }, availableOptions: { periods } };
  return {
    card: { id, type: 'TEAM_CHOICE', title: 'Winner', ...options, legs },
    choices: toChoices(world, market, runners),
  };
};

export const BOTH_TEAMS = 'BOTH';
const totalsBy = (event: SportEvent): Readonly<Record<string, string>> => ({
  [BOTH_TEAMS]: 'TOTAL',
  [event.home.teamId]: 'HOME_TOTAL',
  [event.away.teamId]: 'AWAY_TOTAL',
});

/** How much one team or both score. */
const dealOverUnder: Deal = (world, event, id, selected) => {
  const markets = findOpenMarkets(world, event.marketIds);
  const kinds = totalsBy(event);
  const find = (period: string, teamId: string) =>
    markets.find(({ marketType }) => marketType === typeIn(period, kinds[teamId] ?? ''));
  const periods = listPeriods(markets, ['TOTAL']).filter((period) => find(period, BOTH_TEAMS));
  const period = choose(periods, selected.periods?.[0]);
  if (!period) return undefined;
  const teamIds = [BOTH_TEAMS, String(event.home.teamId), String(event.away.teamId)].filter((teamId) =>
    find(period, teamId),
  );
  const teamId = choose(teamIds, selected.participants?.[0]?.id) ?? BOTH_TEAMS;
  const market = find(period, teamId);
  if (!market) return undefined;
  return {
    card: {
      id,
      type: 'OVER_UNDER',
      title: titleOf(market),
      selectedOptions: { periods: [period], participants: [{ id: teamId, type: 'TEAM' }] },
      availableOptions: { periods, participants: teamIds.map((team) => ({ id: team, type: 'TEAM' })) },
      legs: market.runners.map((runner) => toLeg(market, runner, `${runner.name} ${runner.handicap}`)),
    },
    choices: toChoices(world, market),
  };
};

const subCardTypes: Readonly<Partial<Record<string, string>>> = {
  points: 'POINTS',
  assists: 'ASSISTS',
  rebounds: 'REBOUNDS',
};

/** All that can be bet on one player. */
const dealPlayerProps: Deal = (world, event, id, selected) => {
  const markets = findPlayerMarkets(world, event);
  const playerIds = [...new Set(markets.flatMap(({ runners }) => runners.flatMap(({ playerId }) => playerId ?? [])))];
  const playerId = choose(playerIds, Number(selected.participants?.[0]?.id));
  if (playerId === undefined) return undefined;
  const participants = [{ id: String(playerId), type: 'PLAYER' as const }];
  const dealt = markets.flatMap((market) => {
    const runners = market.runners.filter((runner) => runner.playerId === playerId);
    const [first] = runners;
    if (!first) return [];
    const isPlainYes = market.winners === 'any';
    const subCard: BuilderSubCard = {
      id: `${id}${market.marketId}`,
      type: subCardTypes[statisticOf(first) ?? ''] ?? 'SIMPLE',
      title: titleOf(market),
      legs: runners.map((runner) => toLeg(market, runner, isPlainYes ? 'Yes' : `${runner.name} ${runner.handicap}`)),
      selectedOptions: { participants },
    };
    return [{ subCard, choices: toChoices(world, market, runners) }];
  });
  return {
    card: {
      id,
      type: 'PLAYER_PROPS',
      title: 'Player Props',
      selectedOptions: { participants },
      availableOptions: { participants: playerIds.map((player) => ({ id: String(player), type: 'PLAYER' })) },
      subCards: Object.fromEntries(dealt.map(({ subCard }) => [subCard.id, subCard])),
      subCardDisplayOrder: dealt.map(({ subCard }) => subCard.id),
    },
    choices: dealt.flatMap(({ choices }) => choices),
  };
};

const deals: Readonly<Record<string, Deal>> = {
  'card:1:': dealTeamChoice,
  'card:2:': dealOverUnder,
  'card:3:': dealPlayerProps,
};

/** Nothing where the event offers no such card now. */
export const dealCard = (world: World, event: SportEvent, id: string, selected: SelectedOptions = {}) =>
  deals[id]?.(world, event, id, selected);

export const dealAll = (world: World, event: SportEvent): DealtCard[] =>
  Object.keys(deals).flatMap((id) => dealCard(world, event, id) ?? []);
