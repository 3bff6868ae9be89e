/*
 * Builds ready-made bets from the main markets of one event, or of the first six events listed.
 * Picks are made first, one per market, and the first pick of each event then serves three times:
 * in the event's combined card, in the parlay and as a single. Every card is priced through the
 * bookmaker while it is built, and a card without a price survives only if one of its markets is
 * suspended. The market ids of the finished cards decide which live attachments go along.
 */
import type { PulseAnswer, PulseCard } from '#/services/documents/live/pulseCards';
import type { RequestedPart } from '../../world/book/oddsMaker.ts';
import { toAmericanOdds } from '../../world/odds.ts';
import type { Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { findMainMarkets } from '../content/displays.ts';
import { listEvents } from '../content/worldLists.ts';
import { bookmakerOf } from '../service.ts';
import { sportName } from '../wire/attachments.ts';
import { badgeOf } from '../wire/pictures.ts';
import { attachLive } from './players/playerMarkets.ts';

const eventsWithCards = 6;
const legsInParlay = 3;
const everywhere = { published: true };

export interface Pick {
  event: SportEvent;
  runner: Runner;
  part: RequestedPart;
}

/** The likelier side of each main market: the winner first, then the line and the total. */
export function pickFavourites(world: World, event: SportEvent): Pick[] {
  // The list is both filter and ranking: a market type that isn't named here is dropped. The first
  // place matters, as createPulseCards takes the first pick of an event for the parlay and the
  // single.
  const order = ['MONEY_LINE', 'WIN_DRAW_WIN', 'TOTAL'];
  const markets = findMainMarkets(world, event).filter(({ marketType }) => order.includes(marketType));
  return markets
    .toSorted((a, b) => order.indexOf(a.marketType) - order.indexOf(b.marketType))
    .flatMap(({ marketId, runners }) => {
      // Sorting a copy leaves the runners in the world in their own order. With probabilities of
      // 0.4 and 0.6 the second runner is picked, on a tie the earlier one, and a market without
      // runners gives no pick.
      const [runner] = runners.toSorted((a, b) => b.probability - a.probability);
      return runner ? { event, runner, part: { marketId, selectionId: runner.selectionId } } : [];
    });
}

/**
 * A market that is missing from the world counts as not suspended, so it can't keep an unpriced
 * card alive.
 */
const isSuspended = (world: World, { part }: Pick) => world.markets.get(part.marketId)?.status === 'SUSPENDED';

/** Nothing while one of the selections can't be bet on. Each leg is one selection, or several of one event. */
export function pricePicks(world: World, legs: readonly (readonly Pick[])[]) {
  const priced = legs.map((picks) => bookmakerOf(world).priceLeg(picks.map(({ part }) => part)));
  // Without the check on length, no legs at all would multiply to odds of 1. One leg without a
  // price leaves the whole bet without one.
  if (legs.length === 0 || priced.includes(undefined)) return undefined;
  const trueOdds = priced.reduce((product, leg) => product * (leg?.decimalOdds ?? 1), 1);
  // Rounding comes once, after the multiplication: three legs at 1.91 make 6.967871, shown as
  // 6.97. The American odds are taken from the unrounded product, so they don't inherit the
  // rounding.
  const decimalOdds = Math.round(trueOdds * 100) / 100;
  return { trueOdds, decimalOdds, americanOdds: toAmericanOdds(trueOdds) };
}

/**
 * A handicap of 0 or none leaves the bare name.
 */
const describe = ({ name, handicap }: Runner) => (handicap ? `${name} ${handicap}` : name);

function createCard(world: World, cardType: string, title: string, picks: readonly Pick[]): PulseCard[] {
  const [first] = picks;
  // The picks of an SGP go in as one leg, [[a, b]], so that the bookmaker prices them together.
  // Other cards give each pick its own leg, [[a], [b]], and their odds are multiplied.
  const odds = pricePicks(world, cardType === 'SGP' ? [picks] : picks.map((pick) => [pick]));
  // What can't be bet on for a moment keeps its place on the page.
  if (!first || !(odds || picks.some((pick) => isSuspended(world, pick)))) return [];
  // The id, the picture and the sport's tag come from the first pick, also on a parlay over
  // several events.
  const { event, runner } = first;
  return [
    {
      id: `${cardType}-${event.eventId}`,
      title,
      imageUrl: badgeOf(runner.side === 'away' ? event.away : event.home),
      cardType,
      legs: picks.map(({ runner, part }) => ({ ...part, description: describe(runner) })),
      decimalOdds: odds?.decimalOdds,
      americanOdds: odds?.americanOdds,
      // By its sport a card finds its tab on the home page.
      tags: ['pulse_manual', sportName(event.eventTypeId)],
      narrative: picks.map(({ runner }) => describe(runner)).join(', '),
      isLocked: !odds,
      publishedTo: { HOME: everywhere, EVENT: everywhere, LIVE: everywhere },
    },
  ];
}

/** Ready-made bets on one event, or on the next ones. */
export function createPulseCards(world: World, eventId?: number): PulseAnswer {
  const events = listEvents(world, (event) => eventId === undefined || event.eventId === eventId);
  const picks = events
    .slice(0, eventsWithCards)
    .map((event) => pickFavourites(world, event))
    .filter(({ length }) => length > 0);
  // One winner per event at most, so a call for a single event doesn't reach the three legs of a
  // parlay.
  const winners = picks.flatMap(([winner]) => winner ?? []);
  const cards = [
    ...picks.flatMap((own) => (own.length > 1 ? createCard(world, 'SGP', `${own[0]?.event.name}`, own) : [])),
    ...(winners.length >= legsInParlay
      ? createCard(world, 'PARLAY', 'Favorites of the day', winners.slice(0, legsInParlay))
      : []),
    ...winners.flatMap((winner) => {
      const { name, side } = winner.runner;
      return createCard(world, 'SINGLE', side === 'draw' ? 'To end in a draw' : `${name} to win`, [winner]);
    }),
  ];
  // An id can occur several times here, since one pick may stand in up to three cards.
  const marketIds = cards.flatMap(({ legs = [] }) => legs.map(({ marketId }) => marketId));
  return {
    cards: cards.map((card, order) => ({ ...card, order })),
    scanData: { attachments: attachLive(world, marketIds) },
  };
}
