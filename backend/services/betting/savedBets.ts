/*
 * Keeps a short list of bets for a customer and shows them again at the prices of the moment.
 * Saving turns requested selections into priced parts through the bookmaker and puts the new bet
 * at the front of a list stored by customer id. Reading asks the bookmaker again on each call, so
 * the stored odds serve as a fallback. The deleting functions find the bet in the customer's own
 * list first, so an id that isn't in it ends in a 404.
 */
import { randomUUID } from 'node:crypto';
import type { SavedBet } from '#/services/savedBets/savedBetMethods';
import { Refusal } from '../../refusal.ts';
import type { RequestedPart } from '../../world/book/oddsMaker.ts';
import type { BetPart, Customer } from '../../world/book/bookTypes.ts';
import type { World } from '../../world/worldTypes.ts';
import { bookmakerOf, worldState } from '../service.ts';
import { legTypeOf, listGroups, toListPrice, typeOf } from './betRecords.ts';
import { combineSameGames, groupOf, isSameGame } from './sameGames.ts';
import { describeSelection } from './selectionFacts.ts';

/**
 * The parts are kept as they were taken when the bet was saved, odds included. toSavedBet falls
 * back on those odds.
 */
interface KeptBet {
  id: string;
  savedAt: number;
  legs: { id: string; parts: BetPart[] }[];
}

const mostSavedBets = 20;
const savedBetsOf = worldState(() => new Map<number, KeptBet[]>());

export const listKeptBets = (world: World, { customerId }: Customer): readonly KeptBet[] =>
  savedBetsOf(world).get(customerId) ?? [];

const keep = (world: World, { customerId }: Customer, bets: KeptBet[]) => savedBetsOf(world).set(customerId, bets);

/** The selections as they stand now. */
export function takeParts(world: World, parts: readonly RequestedPart[]): BetPart[] {
  return parts.map((part) => {
    // Each selection is priced by itself. Without a priced leg the list is empty, so taken is
    // undefined and the whole request is refused.
    const [taken] = bookmakerOf(world).priceLeg([part])?.parts ?? [];
    if (!taken) throw new Refusal(400, 'One of the selections is not on offer.');
    return taken;
  });
}

/** With the line of now, also while nobody can bet on it. */
export function withPresentLine(part: BetPart): BetPart {
  // The kept line stays where the runner is gone or has no line. The result is a copy, so the
  // stored part isn't changed.
  const runner = part.market.runners.find(({ selectionId }) => selectionId === part.selectionId);
  return { ...part, handicap: runner?.handicap ?? part.handicap };
}

export function findKeptBet(world: World, customer: Customer, betId: string): KeptBet {
  const bet = listKeptBets(world, customer).find(({ id }) => id === betId);
  if (!bet) throw new Refusal(404, 'There is no such saved bet.');
  return bet;
}

export function saveBet(world: World, customer: Customer, legs: readonly { parts: RequestedPart[] }[]): KeptBet {
  const bets = listKeptBets(world, customer);
  // With 19 bets there is room for one more, with 20 there is none.
  if (bets.length >= mostSavedBets) {
    throw new Refusal(403, `You can save up to ${mostSavedBets} bets. Delete one to save another.`);
  }
  // If takeParts throws, the list stays as it was, because keep runs after the whole bet is built.
  const bet = {
    id: randomUUID(),
    savedAt: world.clock.now(),
    legs: legs.map(({ parts }) => ({ id: randomUUID(), parts: takeParts(world, parts) })),
  };
  keep(world, customer, [bet, ...bets]);
  return bet;
}

export function deleteKeptBet(world: World, customer: Customer, betId: string) {
  const bet = findKeptBet(world, customer, betId);
  // Comparing objects works here because findKeptBet returns the very object that is in the list.
  keep(
    world,
    customer,
    listKeptBets(world, customer).filter((other) => other !== bet),
  );
}

/** A bet without legs is none. */
export function deleteKeptLeg(world: World, customer: Customer, betId: string, legId: string) {
  const bet = findKeptBet(world, customer, betId);
  const legs = bet.legs.filter(({ id }) => id !== legId);
  // An unchanged length means that no leg had this id.
  if (legs.length === bet.legs.length) throw new Refusal(404, 'The saved bet has no such leg.');
  // The last leg takes the whole bet with it. Otherwise the kept object is changed in place, so it
  // holds its position in the list and needs no call of keep.
  if (legs.length === 0) deleteKeptBet(world, customer, betId);
  else bet.legs = legs;
}

/** With today's prices; a selection that can't be bet on any more, or not in this country, keeps its last one. */
export function toSavedBet(world: World, { id, savedAt, legs }: KeptBet, country: string | undefined): SavedBet {
  const bookmaker = bookmakerOf(world);
  const priceNow = (part: BetPart) => bookmaker.priceLeg([{ ...part, country }]);
  const parts = legs.flatMap((leg) => leg.parts);
  const singles = parts.flatMap((part) => priceNow(part) ?? []);
  const combined = combineSameGames(bookmaker, singles);
  // One selection without a price makes singles shorter than parts. Selections that have a price
  // alone can still fail as a combination, so a bet may be unavailable while its parts are shown
  // as available.
  const isAvailable = singles.length === parts.length && combined.failures.length === 0;
  // Legs at 1.5 and 2.0 give 3.0. Lapsed selections are missing from this product, which is why
  // the result shows it only when isAvailable holds.
  const decimalOdds = combined.legs.reduce((product, leg) => product * leg.decimalOdds, 1);
  const groups = combined.legs.filter(isSameGame).map(groupOf);
  // Each lapsed selection is wrapped as a leg of its own, so the bet type still counts it: two
  // priced legs and one lapsed make a fold size of 3.
  const lapsed = parts.filter((part) => !priceNow(part)).map((part) => ({ ...part, parts: [part] }));
  const allLegs = [...combined.legs, ...lapsed];

  const toPart = (part: BetPart) => {
    const now = priceNow(part)?.parts[0];
    const { facts, pictures } = describeSelection(world, withPresentLine(part));
    // groupOf wants a leg, so the part is dressed up as one. The reference is added only if a
    // same-game leg of this bet has that group.
    const group = groupOf({ parts: [part], decimalOdds: part.decimalOdds });
    return {
      ...facts,
      eventId: part.market.eventId,
      prices: toListPrice((now ?? part).decimalOdds),
      isAvailable: now !== undefined,
      primaryLogoUrl: pictures.logo,
      secondaryLogoUrl: pictures.secondaryLogo,
      ...(groups.includes(group) && { groupRef: [group] }),
    };
  };
  return {
    id,
    betType: typeOf({ legs: allLegs, foldSize: allLegs.length }),
    ...(isAvailable && { prices: toListPrice(decimalOdds) }),
    savedDate: new Date(savedAt).toISOString(),
    isSGP: combined.legs.length === 1 && groups.length === 1,
    groupsDefinition: listGroups(combined.legs),
    isShareable: isAvailable,
    links: [],
    legs: legs.map((leg) => ({ id: leg.id, legType: legTypeOf(world, leg.parts), parts: leg.parts.map(toPart) })),
  };
}
