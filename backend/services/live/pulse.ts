/*
 * Answers requests for cards: the query is checked, the cards are made, and tag and parlay filters
 * then narrow them.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { readInput } from '../../refusal.ts';
import { createPulseCards } from './pulseCards.ts';
import { liveData, service } from '../service.ts';

/**
 * The digits check means that Number below can't give NaN.
 */
const cardsQuery = v.object({
  state: v.pipe(v.string(), v.nonEmpty()),
  includeParlays: v.picklist(['true', 'false']),
  event: v.optional(v.pipe(v.string(), v.digits())),
  tag: v.optional(v.string()),
});

export const pulseService = service(HostType.PULSE, {
  'GET /cards': ({ world, query }) => {
    const { event, tag, includeParlays } = readInput(cardsQuery, query);
    const answer = createPulseCards(world, event === undefined ? undefined : Number(event));
    // A card without tags fails any tag asked for, and an answer without cards stays so.
    const cards = answer.cards?.filter(
      ({ tags = [], cardType }) =>
        (tag === undefined || tags.includes(tag)) && (includeParlays === 'true' || cardType === 'SINGLE'),
    );
    return liveData({ ...answer, cards });
  },
});
