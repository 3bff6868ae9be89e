/*
 * Lets several customers build one bet together. Groups live in a map by id, and each leg
 * remembers who added it. Adding and removing look the group up, check the request and change the
 * stored group itself, which is then turned into the view of one customer. Selections are taken
 * and refreshed with the helpers of saved bets. Customers are compared as objects, not by id, so a
 * customer has to be the same object in each call.
 */
import { randomUUID } from 'node:crypto';
import type { SharedBet, SharedBetListEntry } from '#/services/sharedBets/sharedBetsMethods';
import { Refusal } from '../../refusal.ts';
import type { RequestedPart } from '../../world/book/oddsMaker.ts';
import type { BetPart, Customer } from '../../world/book/bookTypes.ts';
import type { World } from '../../world/worldTypes.ts';
import { bookmakerOf, worldState } from '../service.ts';
import { tileOf } from '../wire/pictures.ts';
import { takeParts, withPresentLine } from './savedBets.ts';
import { describeSelection } from './selectionFacts.ts';

interface Group {
  id: string;
  createdAt: number;
  owner: Customer;
  legs: { id: string; contributor: Customer; parts: BetPart[] }[];
}

const mostLegs = 25;
const groupsOf = worldState(() => new Map<string, Group>());
/**
 * Picked by customer id modulo the length of the list: id 6 gives index 2, the third colour. A
 * customer therefore keeps one colour in all groups.
 */
const colours = ['#2f6fde', '#b3402e', '#2b8a57', '#7d4bb8'];

/**
 * The part of the address before the @. The avatar takes its first two word characters in
 * capitals, so "j.doe" becomes JD, and X stands in when there are none.
 */
const nameOf = ({ email }: Customer) => email.split('@')[0] ?? '';
/** The client cuts a circle out of it. */
const avatarOf = (customer: Customer) =>
  tileOf(
    nameOf(customer).replaceAll(/\W/g, '').slice(0, 2).toUpperCase() || 'X',
    colours[customer.customerId % colours.length] ?? '#2f6fde',
  );

/** Whoever has the link may see it. */
export function findGroup(world: World, id: string): Group {
  const group = groupsOf(world).get(id);
  if (!group) throw new Refusal(404, 'There is no such group bet.');
  return group;
}

export function createGroup(world: World, owner: Customer): Group {
  const group = { id: randomUUID(), createdAt: world.clock.now(), owner, legs: [] };
  groupsOf(world).set(group.id, group);
  return group;
}

/** The oldest first: each keeps its place. */
export function listGroupsOf(world: World, customer: Customer): Group[] {
  // Adding a leg is what makes someone else's group show up in a customer's list. Once their last
  // leg is removed it disappears again, unless they own the group.
  const isPartOf = ({ owner, legs }: Group) =>
    owner === customer || legs.some(({ contributor }) => contributor === customer);
  return [...groupsOf(world).values()].filter(isPartOf);
}

export function addLeg(world: World, contributor: Customer, id: string, requested: readonly RequestedPart[]): Group {
  const group = findGroup(world, id);
  // Throws if a selection isn't on offer, before the group is touched.
  const parts = takeParts(world, requested);
  // One shared selection is enough to refuse the whole leg, whoever added the earlier one.
  const isTaken = group.legs.some((leg) => leg.parts.some((part) => parts.some((other) => isSame(part, other))));
  if (isTaken) {
    const display = { title: 'Already in the group build', body: 'A friend was quicker. Choose another leg.' };
    throw new Refusal(409, 'This selection is already in the group bet.', display);
  }
  // The 25th leg still fits, the 26th is refused. A leg that is already taken gets the other
  // message, even in a full group.
  if (group.legs.length >= mostLegs) {
    const display = { title: 'The group build is full', body: `It has room for ${mostLegs} legs.` };
    throw new Refusal(409, `A group bet has up to ${mostLegs} legs.`, display);
  }
  group.legs.push({ id: randomUUID(), contributor, parts });
  return group;
}

/**
 * The line isn't compared, so the same selection at a moved handicap still counts as taken.
 */
const isSame = (first: BetPart, second: BetPart) =>
  first.marketId === second.marketId && first.selectionId === second.selectionId;

export function removeLeg(world: World, customer: Customer, id: string, legId: string): Group {
  const group = findGroup(world, id);
  const leg = group.legs.find((candidate) => candidate.id === legId);
  if (!leg) throw new Refusal(404, 'The group bet has no such leg.');
  // This holds for the owner of the group too, who can't remove the legs of others.
  if (leg.contributor !== customer) throw new Refusal(403, 'Only who added a leg can remove it.');
  // A group that loses its last leg stays in the map and can be filled again, unlike a saved bet.
  group.legs = group.legs.filter((other) => other !== leg);
  return group;
}

export const toListEntry = ({ id, owner, legs, createdAt }: Group): SharedBetListEntry => ({
  id,
  ownerName: nameOf(owner),
  totalLegs: legs.length,
  savedDate: new Date(createdAt).toISOString(),
});

function toPart(world: World, part: BetPart) {
  const { marketId, selectionId, selectionName, handicap, eventDescription, eventMarketDescription } =
    describeSelection(world, withPresentLine(part)).facts;
  // Only this failure marks the event as closed. For other reasons why a bet can't be taken now,
  // the description stays as it is.
  const isOver = bookmakerOf(world).findFailure(part) === 'MARKET_NOT_FOUND';
  return {
    marketId,
    selectionId,
    selectionName,
    handicap,
    eventDescription: isOver ? `${eventDescription} (closed)` : eventDescription,
    eventMarketDescription,
  };
}

/** As this customer sees it. */
export function toSharedBet(world: World, customer: Customer, { id, createdAt, owner, legs }: Group): SharedBet {
  // Part ids are made from the leg id and the position, such as "abc.0" and "abc.1". They hold
  // steady because the parts of a leg don't change after it was added.
  return {
    id,
    createdAt: new Date(createdAt).toISOString(),
    isOwner: owner === customer,
    ownerName: nameOf(owner),
    legs: legs.map(({ id: legId, contributor, parts }) => ({
      id: legId,
      isOwner: contributor === customer,
      parts: parts.map((part, index) => ({ id: `${legId}.${index}`, ...toPart(world, part) })),
      contributedBy: { displayName: nameOf(contributor), avatarSrc: avatarOf(contributor) },
    })),
  };
}
