/*
 * Builds the suggested bets: same game parlays, parlays across games, combinations of both, and
 * single legs that go with a bet already begun. Builders pick likely runners, have them priced,
 * and turn them into cards through describe and toSelection. Whatever can't be priced yields an
 * empty array, which flatMap removes, so callers get only cards with odds. How picks are nested
 * for pricePicks matters: an inner array holds picks from one game, and separate games go in
 * separate arrays.
 */
import type {
  Opportunity,
  OpportunityAttachments,
  OpportunitySelection,
  SameGameOpportunity,
} from '#/services/opportunities/opportunityDocuments';
import type { RequestedPart } from '../../world/book/oddsMaker.ts';
import type { Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { type Pick, pickFavourites, pricePicks } from '../live/pulseCards.ts';
import { toLiveTeam } from '../live/teams.ts';
import { bookmakerOf } from '../service.ts';
import { combineSameGames } from '../betting/sameGames.ts';
import { attach } from '../wire/attachments.ts';
import { nameShortly } from '../wire/eventNames.ts';
import { badgeOf } from '../wire/pictures.ts';

/**
 * Also the size of the groups in listParlays; one of the PARLAY stories speaks of four favorites
 * and would no longer fit another number.
 */
const legsInParlay = 4;
export const INFLUENCER_ID = 'editors';

const teamsOf = ({ home, away }: SportEvent) => ({ homeTeam: toLiveTeam(home), awayTeam: toLiveTeam(away) });

const toSelection = ({ event, runner, part }: Pick): OpportunitySelection => ({
  ...part,
  ...nameShortly(event),
  eventId: event.eventId,
  isSelectionEditable: true,
  teamLogo: badgeOf(isOfAwayTeam(event, runner) ? event.away : event.home),
});

/** Why each kind of bet is worth a look; the cards of a row take turns. */
const stories = {
  PARLAY: [
    'Four favorites on one ticket: the bet that most people begin their evening with',
    'Likely winners only, in games that follow each other for hours of excitement',
    'When the favorites hold their nerve, four short prices make a long one',
  ],
  SGP: ['The likeliest way this game goes', 'If everything goes to plan', 'What fans of both sides expect'],
  SGP_PLUS: ['One whole game, and the favorite of the next'],
  TRENDING: ['Often added to a bet like yours'],
};

/**
 * The text and the bet count are computed from the event and the turn, so the same picks give the
 * same card at each request. For event 10 at turn 1, 11 × 7919 = 87109, and the remainder by 1500
 * gives 109 bets.
 */
function describe(kind: keyof typeof stories, picks: readonly Pick[], turn: number) {
  const [first] = picks;
  const number = first?.event.eventId ?? 0;
  // Every third card is the editors' own.
  const isManuallyCreated = number % 3 === 0;
  return {
    bettingOpportunityId: `${kind}-${picks.map(({ part }) => `${part.marketId}.${part.selectionId}`).join('-')}`,
    isEditable: true,
    narrative: stories[kind][turn % stories[kind].length],
    totalBets: ((number + turn) * 7919) % 1500,
    isManuallyCreated,
    ...(isManuallyCreated && { influencerId: INFLUENCER_ID }),
  };
}

/**
 * Returns one card or none: fewer than two picks, or picks that can't be priced together, give an
 * empty array.
 */
function createSameGameParlay(world: World, picks: readonly Pick[], turn: number): SameGameOpportunity[] {
  const event = picks[0]?.event;
  const odds = pricePicks(world, [picks]);
  if (!event || !odds || picks.length < 2) return [];
  const { eventId, competitionId } = event;
  const ofEvent = { eventId, competitionId, ...nameShortly(event), ...teamsOf(event) };
  // With another winner it would be another bet.
  const selections = picks.map((pick, index) => ({ ...toSelection(pick), isSelectionEditable: index > 0 }));
  return [{ type: 'SGP', ...describe('SGP', picks, turn), ...odds, ...ofEvent, selections }];
}

/** Up to three players, each the likeliest of a market. */
function pickPlayers(world: World, event: SportEvent): Pick[] {
  const markets = findOpenMarkets(world, event.marketIds).filter(({ marketType }) => marketType.startsWith('PLAYER_'));
  const picks = new Map<Runner['playerId'], Pick>();
  for (const { marketId, runners } of markets) {
    // A player already picked is passed over, so the next likeliest takes the place. If the first
    // market has A at 0.6 and the second has A at 0.7 and C at 0.4, the picks are A from the first
    // and C from the second.
    const others = runners.filter(({ playerId }) => !picks.has(playerId));
    const [runner] = others.toSorted((a, b) => b.probability - a.probability);
    if (runner) picks.set(runner.playerId, { event, runner, part: { marketId, selectionId: runner.selectionId } });
  }
  return [...picks.values()].slice(0, 3);
}

/**
 * A player runner is placed by the away team's list of players, any other by its side. Whatever
 * isn't found to be away, a draw included, gets the home badge.
 */
const isOfAwayTeam = ({ away }: SportEvent, { side, playerId }: Runner) =>
  playerId === undefined ? side === 'away' : away.players.some((player) => player.playerId === playerId);

/** What is likely in the event together, with one left out, and with more players. */
export function listSameGameParlays(world: World, event: SportEvent, firstTurn = 0): SameGameOpportunity[] {
  const [player, ...others] = pickPlayers(world, event);
  const picks = [...pickFavourites(world, event), ...(player ? [player] : [])];
  // Leaving one out of two would leave a single pick, which is no parlay. Picks a, b and c give
  // abc, bc, ac and ab, and then one longer card if more players were found.
  const pairs = picks.length > 2 ? picks.map((left) => picks.filter((pick) => pick !== left)) : [];
  const long = others.length > 0 ? [[...picks, ...others]] : [];
  return [picks, ...pairs, ...long].flatMap((some, index) => createSameGameParlay(world, some, firstTurn + index));
}

/** The likely winners of some events that follow each other. */
export function listParlays(world: World, events: readonly SportEvent[]): Opportunity[] {
  const winners = events.flatMap((event) => pickFavourites(world, event).slice(0, 1));
  // Only full groups count: nine winners make two parlays and the ninth is left out, while three
  // make none.
  const groups = Array.from({ length: Math.floor(winners.length / legsInParlay) }, (_, index) =>
    winners.slice(index * legsInParlay, (index + 1) * legsInParlay),
  );
  return groups.flatMap((picks, index): Opportunity[] => {
    const odds = pricePicks(
      world,
      picks.map((pick) => [pick]),
    );
    return odds
      ? [{ type: 'PARLAY', ...describe('PARLAY', picks, index), ...odds, selections: picks.map(toSelection) }]
      : [];
  });
}

/** A same game parlay with the winner of the event after it. */
export function listSameGameParlaysPlus(world: World, events: readonly SportEvent[]): Opportunity[] {
  return events.slice(0, -1).flatMap((event, index): Opportunity[] => {
    const next = events[index + 1];
    const picks = pickFavourites(world, event);
    const [single] = next ? pickFavourites(world, next) : [];
    const [group] = createSameGameParlay(world, picks, index);
    const odds = single && pricePicks(world, [picks, [single]]);
    // Skipping odd positions keeps an event from appearing in two cards: five events give the
    // first with the second and the third with the fourth, and the fifth goes unused.
    if (!group || !odds || index % 2 === 1) return [];
    const selections = [group, { ...toSelection(single), type: 'PARLAY' as const }];
    return [{ type: 'SGP_PLUS', ...describe('SGP_PLUS', [...picks, single], index), ...odds, selections }];
  });
}

const mostTrendingLegs = 8;

/**
 * The likelier side of every market of the event that makes a bet with the selections taken so far; should some of these
 * exclude each other, with each of them.
 */
export function listTrendingLegs(world: World, event: SportEvent, taken: readonly RequestedPart[]): Opportunity[] {
  // A market type is noted only once a card is made, so a market that fails leaves room for a
  // later one of its type.
  const types = new Set<string>();
  const bookmaker = bookmakerOf(world);
  const singles = taken.flatMap((part) => bookmaker.priceLeg([part]) ?? []);
  // Merges the taken selections into one leg as the starting price; with none that can be priced,
  // the comparison below starts from odds of 1 and no parts.
  const before = combineSameGames(bookmaker, singles).legs[0];
  return findOpenMarkets(world, event.marketIds)
    .flatMap((market): Opportunity[] => {
      const [runner] = market.runners.toSorted((a, b) => b.probability - a.probability);
      if (!runner || types.has(market.marketType)) return [];
      const part = { marketId: market.marketId, selectionId: runner.selectionId };
      // A second selection from a market already taken is excluded, as is one that can't be priced
      // with some taken selection.
      const isExcluded = taken.some((other) => other.marketId === part.marketId || !bookmaker.priceLeg([other, part]));
      // A leg that the others imply adds nothing to the price.
      const together = isExcluded ? undefined : bookmaker.priceLeg([...(before?.parts ?? []), part]);
      // The price must rise: with 2.5 before, a leg that leaves it at 2.5 is dropped and one that
      // makes it 3.1 stays.
      if (!together || together.decimalOdds <= (before?.decimalOdds ?? 1)) return [];
      const picks = [{ event, runner, part }];
      const odds = pricePicks(world, [picks]);
      if (!odds) return [];
      types.add(market.marketType);
      return [{ type: 'PARLAY', ...describe('TRENDING', picks, 0), ...odds, selections: picks.map(toSelection) }];
    })
    .slice(0, mostTrendingLegs);
}

/**
 * A same game group inside a larger card holds its own selections, so those are unpacked one level
 * to reach their markets.
 */
export function attachAll(world: World, opportunities: readonly Opportunity[]): OpportunityAttachments {
  const marketIds = opportunities.flatMap(({ selections }) =>
    selections.flatMap((selection) =>
      'selections' in selection ? selection.selections.map(({ marketId }) => marketId) : selection.marketId,
    ),
  );
  return attach(world, marketIds);
}
