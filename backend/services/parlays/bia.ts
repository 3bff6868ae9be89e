/*
 * Suggests bets in one event that resemble those a customer has made before. The parts of past
 * bets are counted as habits, each a market type joined with a player or team, and the event's
 * open markets are then searched for runners with the same habit. Matches are sorted by count and
 * grouped into one collapsible section per player or team.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import type { BetAgainContent } from '#/services/customer/customerMethods';
import { readInput } from '../../refusal.ts';
import type { BetPart } from '../../world/book/bookTypes.ts';
import { isEvent, type MarketParent } from '../../world/parents.ts';
import type { Market, Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { displayAlone } from '../content/displays.ts';
import { toCell } from '../gateway/marketItems.ts';
import { findEvent } from '../live/findEvent.ts';
import { bookmakerOf, requireRegion, requireSession, service } from '../service.ts';
import { findOpenMarkets, findSubject } from '../wire/markets.ts';
import { badgeOf, jerseyOf } from '../wire/pictures.ts';

/**
 * The prefixes keep a player and a team with the same number apart, both in habit keys and in
 * section IDs.
 */
function describeSubject(runner: Runner, event: SportEvent) {
  const subject = findSubject(runner, event);
  if (!subject) return undefined;
  const { team, player } = subject;
  return player
    ? { id: `player-${player.playerId}`, title: player.name, icon: jerseyOf(team, player.number) }
    : { id: `team-${team.teamId}`, title: team.name, icon: badgeOf(team) };
}

/** The same kind of bet on the same player or team is one habit. */
function nameHabit(marketType: string, runner: Runner | undefined, parent: MarketParent | undefined) {
  const subject = runner && isEvent(parent) ? describeSubject(runner, parent) : undefined;
  return subject && `${marketType}/${subject.id}`;
}

/**
 * Parts whose runner, event or subject can't be found are skipped. Two bets on the same player in
 * the same market type count as 2, even when they were in different events.
 */
function countHabits(parts: readonly BetPart[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { market, selectionId, parent } of parts) {
    const runner = market.runners.find((candidate) => candidate.selectionId === selectionId);
    const habit = nameHabit(market.marketType, runner, parent);
    if (habit) counts.set(habit, (counts.get(habit) ?? 0) + 1);
  }
  return counts;
}

const toLayout = (market: Market, runner: Runner) => ({
  component: 'MarketLayout',
  eventId: market.eventId,
  marketLayoutType: displayAlone(market).marketLayoutTemplate,
  marketLayoutModalTitle: market.marketName,
  marketGrid: [[toCell(market, runner)]],
  marketRows: [{ marketLabelProps: { label: market.marketName, textVariant: 'body' } }],
});

function createSections(world: World, event: SportEvent, habits: ReadonlyMap<string, number>) {
  const offers = findOpenMarkets(world, event.marketIds)
    .flatMap((market) =>
      market.runners.map((runner) => {
        // A runner without a subject looks up the empty key, which no habit has since each
        // contains a slash, so it counts 0 and is filtered out below.
        const count = habits.get(nameHabit(market.marketType, runner, event) ?? '') ?? 0;
        return { market, runner, count, subject: describeSubject(runner, event) };
      }),
    )
    .filter(({ count }) => count > 0)
    .toSorted((a, b) => b.count - a.count);
  // A Map keeps the place of a key's first insertion, so sections follow each subject's most
  // frequent offer. With offers for A at 5, B at 3 and A at 2, section A comes first with two
  // layouts, then B; only the first section starts open.
  const subjects = new Map(offers.flatMap(({ subject }) => (subject ? [[subject.id, subject]] : [])));
  return [...subjects.values()].map(({ id, title, icon }, index) => ({
    component: 'Collapsible',
    id,
    title,
    icons: [{ src: icon, srcType: 'url' }],
    isCollapsedByDefault: index > 0,
    content: offers.filter(({ subject }) => subject?.id === id).map(({ market, runner }) => toLayout(market, runner)),
  }));
}

const query = v.object({
  competition: v.pipe(v.string(), v.nonEmpty()),
  eventId: v.pipe(v.string(), v.digits(), v.transform(Number)),
});

export const betAgainService = service(HostType.BIA, {
  /** What the customer has often bet on and can bet on again in this event. */
  'GET /api/v1/selections': (call): BetAgainContent => {
    requireRegion(call);
    const { customer } = requireSession(call);
    const event = findEvent(call.world, readInput(query, call.query).eventId);
    const bets = bookmakerOf(call.world).betsOf(customer);
    const habits = countHabits(bets.flatMap(({ legs }) => legs.flatMap(({ parts }) => parts)));
    return { content: createSections(call.world, event, habits) };
  },
});
