/*
 * Deals two cards about teams: who wins, and how much is scored. Both search the event's open
 * markets, offer only periods that have a fitting one, and return undefined if none is left. The
 * winner's card uses the open market as it is, while the totals card orders a market of its own,
 * fixed at the line of the moment.
 */
import { rulesOf } from '../../world/sports/sports.ts';
import type { MarketDraft } from '../../world/markets/marketDrafts.ts';
import type { Market, SportEvent } from '../../world/worldTypes.ts';
import { titleOf } from '../live/players/playerMarkets.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { choose, type Dealer, toChoices, toLeg } from './dealing.ts';
import { listPeriods, typeIn } from './periods.ts';

/**
 * Either kind will do; a period gets its card from the first open market that is one of them.
 */
const results = ['MONEY_LINE', 'WIN_DRAW_WIN'];

/** Which team wins the event, or a part of it. */
export const teamChoice: Dealer = {
  deal(world, event, id, selected) {
    const markets = findOpenMarkets(world, event.marketIds);
    const periods = listPeriods(markets, results);
    const period = choose(periods, selected.periods?.[0]);
    const market = markets.find(
      ({ marketType }) => period && results.some((kind) => marketType === typeIn(period, kind)),
    );
    if (!market || !period) return undefined;
    // The draw is left out: of a market with three runners, two become legs.
    const runners = market.runners.filter(({ side }) => side === 'home' || side === 'away');
    // reverse() works in place. It may do so only because filter made a new array; on
    // market.runners itself it would reorder the world's market.
    if (rulesOf(event.eventTypeId).isAwayFirst) runners.reverse();
    const legs = runners.map((runner) => {
      const { abbreviation, name } = event[runner.side === 'home' ? 'home' : 'away'];
      return toLeg(market, runner, abbreviation, name);
    });
    const options = { selectedOptions: { periods: [period] }, availableOptions: { periods } };
    // The filtered runners are passed along, so choices are made for the two teams and not for the
    // draw.
    return {
      card: { id, type: 'TEAM_CHOICE', title: 'Winner', ...options, legs },
      choices: toChoices(world, market, runners),
    };
  },
};

/**
 * Stands where a team's id would, so it must differ from every team id.
 */
export const BOTH_TEAMS = 'BOTH';
/**
 * Object keys are text, so numeric team ids can be looked up with the text ids of a selection.
 */
const totalsBy = (event: SportEvent): Readonly<Record<string, string>> => ({
  [BOTH_TEAMS]: 'TOTAL',
  [event.home.teamId]: 'HOME_TOTAL',
  [event.away.teamId]: 'AWAY_TOTAL',
});

/** The market at its present line, which stays: what is chosen is what is bet on. */
const fixLine = ({ marketType, marketName, inPlay, winners, runners }: Market): MarketDraft => ({
  marketType,
  marketName,
  inPlay,
  winners,
  runners: runners.flatMap(({ name, handicap, side, claim }) => (claim ? [{ name, handicap, side, claim }] : [])),
});

/** How much one team or both score. */
export const overUnder: Dealer = {
  deal(world, event, id, selected) {
    const markets = findOpenMarkets(world, event.marketIds);
    const kinds = totalsBy(event);
    const find = (period: string, teamId: string) =>
      markets.find(({ marketType }) => marketType === typeIn(period, kinds[teamId] ?? ''));
    // A period needs an open total for both teams together, so BOTH_TEAMS is among the options of
    // any period chosen here.
    const periods = listPeriods(markets, ['TOTAL']).filter((period) => find(period, BOTH_TEAMS));
    const period = choose(periods, selected.periods?.[0]);
    if (!period) return undefined;
    // A team is offered only if its own total is open: with teams 11 and 12 and no AWAY_TOTAL, the
    // list is 'BOTH' and '11'.
    const teamIds = [BOTH_TEAMS, String(event.home.teamId), String(event.away.teamId)].filter((teamId) =>
      find(period, teamId),
    );
    const teamId = choose(teamIds, selected.participants?.[0]?.id) ?? BOTH_TEAMS;
    const moving = find(period, teamId);
    // Legs and choices are made from the ordered market, not from the moving one, whose line may
    // have changed by the time of the bet.
    const market = moving && world.orderMarket(event.eventId, fixLine(moving));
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
  },
};
