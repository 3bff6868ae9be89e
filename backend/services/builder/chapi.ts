/*
 * Serves the bet builder's content over HTTP: the page of an event, single cards and rows dealt
 * again with other options, and the statuses that clients poll for. Each handler calls
 * requireRegion before it reads any input, then checks the input against a schema and passes plain
 * values on to the dealing and status functions. Two functions called statusOf meet here: the one
 * for choices is imported as statusOfChoice, the other is for events.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import type { EventStatuses } from '#/services/betBuilder/experienceDocuments';
import { MAX_CHOICES_PER_GET_REQUEST } from '#/services/betBuilder/quoteLimits';
import { readInput, Refusal } from '../../refusal.ts';
import { findEvent } from '../live/findEvent.ts';
import { requireRegion, service, type ServiceCall } from '../service.ts';
import { dealCard, dealSubCard } from './cards.ts';
import { statusOf as statusOfChoice } from './choices.ts';
import { clocksMoved } from './clocks.ts';
import { byId, createEventSwitcher, createExperience, statusOf } from './experience.ts';

/**
 * An id may come as a number or as a string of digits, so 1234 and "1234" both pass and "12a"
 * doesn't.
 */
const eventId = v.union([v.number(), v.pipe(v.string(), v.digits())]);
const participants = v.optional(
  v.array(v.object({ id: v.string(), type: v.optional(v.picklist(['PLAYER', 'TEAM'])) })),
);
const line = v.object({
  value: v.number(),
  min: v.optional(v.number()),
  max: v.optional(v.number()),
  increment: v.optional(v.number()),
});
/**
 * Everything here is optional; a dealer gives way to its first option for what is missing.
 */
const selectedOptions = v.optional(
  v.object({
    periods: v.optional(v.array(v.string())),
    participants,
    participantsVersus: participants,
    lines: v.optional(line),
  }),
);
/**
 * Unlike eventId above, the event's id must be a number here, and a numeric string is refused.
 */
const cardRequest = v.object({
  sportexEventId: v.number(),
  card: v.object({ id: v.string(), type: v.optional(v.string()), selectedOptions }),
});
const subCardRequest = v.object({
  sportexEventId: v.number(),
  card: v.object({ id: v.string(), subCard: v.object({ id: v.string(), selectedOptions }) }),
});
/**
 * A client that has not yet seen a clock leaves it out. It then differs from the present value,
 * and so clocksMoved reports it.
 */
const clock = v.optional(v.number());
const statusRequest = v.object({
  eventIds: v.array(eventId),
  previous: v.record(
    v.string(),
    v.object({
      status: v.optional(v.string()),
      logicalClock: v.optional(v.object({ price: clock, status: clock, structure: clock })),
    }),
  ),
});

/**
 * The result is keyed by choice id, so an id that is asked for twice appears once.
 */
const listStatuses = ({ world }: ServiceCall, choiceIds: readonly string[]) =>
  Object.fromEntries(choiceIds.map((id) => [id, { status: statusOfChoice(world, id) }]));

export const builderContentService = service(HostType.CHAPI, {
  'POST /experience': (call) => {
    requireRegion(call);
    return createExperience(call.world, findEvent(call.world, readInput(v.object({ eventId }), call.body).eventId));
  },
  'POST /card': (call) => {
    requireRegion(call);
    const { sportexEventId, card } = readInput(cardRequest, call.body);
    const dealt = dealCard(call.world, findEvent(call.world, sportexEventId), card.id, card.selectedOptions);
    // A card can vanish between two requests, for instance when its markets close, so this is an
    // ordinary answer and not a fault of the server.
    if (!dealt) throw new Refusal(404, 'The event has no such card now.');
    return { card: dealt.card, choices: byId(dealt.choices) };
  },
  'POST /sub-card': (call) => {
    requireRegion(call);
    const { sportexEventId, card } = readInput(subCardRequest, call.body);
    // The options belong to the row and not to the card around it.
    const { id, selectedOptions: options } = card.subCard;
    const dealt = dealSubCard(call.world, findEvent(call.world, sportexEventId), card.id, id, options);
    if (!dealt) throw new Refusal(404, 'The card has no such part now.');
    return { subCard: dealt.subCard, choices: byId(dealt.choices) };
  },
  'POST /events-status': (call): EventStatuses => {
    requireRegion(call);
    const { eventIds, previous } = readInput(statusRequest, call.body);
    // Events without news are left out, so a client that is up to date gets an empty object back.
    const moved = eventIds.flatMap((id) => {
      // Events are looked up by number, while the client's previous state is keyed by string. An
      // id in either form finds its entry there.
      const event = call.world.events.get(Number(id));
      const known = previous[id];
      // An event that the world has forgotten is long over.
      const status = event ? statusOf(call.world, event) : 'CLOSED';
      // A forgotten event has no clocks to compare. Its status alone is reported, and no longer
      // once the client sends "CLOSED" as the previous one.
      const logicalClock = event ? clocksMoved(call.world, event, known?.logicalClock) : {};
      const news = {
        ...(status !== known?.status && { status }),
        ...(Object.keys(logicalClock).length > 0 && { logicalClock }),
      };
      // The pair is wrapped in a second array because flatMap removes one level; without it the id
      // and the news would end up as separate entries.
      return Object.keys(news).length > 0 ? [[id, news] as const] : [];
    });
    return Object.fromEntries(moved);
  },
  'GET /event-switcher': (call) => {
    requireRegion(call);
    return createEventSwitcher(call.world);
  },
  'POST /choices/status': (call) => {
    requireRegion(call);
    return listStatuses(call, readInput(v.object({ choiceIds: v.array(v.string()) }), call.body).choiceIds);
  },
  'GET /choices/status': (call) => {
    requireRegion(call);
    // Splitting an empty string gives one empty string, which the filter removes, so a missing
    // parameter means no choices. Stray commas do no harm either.
    const choiceIds = (call.query.choiceIds ?? '').split(',').filter(Boolean);
    // Repeated ids count towards the limit, since they are counted before they fall together.
    if (choiceIds.length > MAX_CHOICES_PER_GET_REQUEST)
      throw new Refusal(400, `At most ${MAX_CHOICES_PER_GET_REQUEST} choices at a time.`);
    return listStatuses(call, choiceIds);
  },
});
