/*
 * Turns a game's cached answer into the shape that the cards read, or into nothing. Nulls go
 * first, then the record is preprocessed, and the schema checks the result and drops fields that
 * it doesn't name. Cards, sub-cards and card groups are judged one by one, so a bad one costs only
 * itself; a fault elsewhere, such as a missing eventId, makes the whole answer undefined.
 */
import * as v from 'valibot';
import { withoutNulls } from '#/config/flags/experiments/withoutNulls';
import { Multivariant } from '#/config/flags/multivariant';
import { Status } from '#/services/betBuilder/experienceDocuments';
import type { GraphExperience, GraphExperienceOnWire } from '#/services/betBuilder/graphExperience';
import { isCardType, isSubCardType } from '../../model/cards/cardTypes';
import type { ExperienceRecord } from './experienceAnswers';
import { preprocessExperience } from './preprocessExperience';

/** A kind of card can be taken out of the running app. */
const getDisabled = () => QVFeatureFlags.get(Multivariant.ZEP_DISABLED_CARD_TYPES) || {};

/**
 * The flag is read for each card, so a change counts from the next validation on. Without a list
 * nothing is disabled.
 */
const isCardEnabled = (type: string): boolean => !getDisabled().disabledCardTypes?.includes(type);
const isSubCardEnabled = (type: string): boolean => !getDisabled().disabledSubCardTypes?.includes(type);

const isListed = (value: unknown): value is readonly object[] => Array.isArray(value);
const kindOf = (entry: object, field: 'type' | 'subType'): unknown => (entry as Record<string, unknown>)[field];

/**
 * What isn't an array goes on unchanged, and the array check in listOf then refuses it.
 */
export const preprocessCards = (cards: unknown): unknown =>
  isListed(cards)
    ? cards.filter((card) => {
        const type = kindOf(card, 'type');
        return isCardType(type) && isCardEnabled(type);
      })
    : cards;

/**
 * A card whose sub-cards are all filtered out stays, with an empty list.
 */
export const preprocessSubCards = (subCards: unknown): unknown =>
  isListed(subCards)
    ? subCards.filter((subCard) => {
        const type = kindOf(subCard, 'subType');
        return isSubCardType(type) && isSubCardEnabled(type);
      })
    : subCards;

/** An entry that can't be used is left out, not the whole page with it. */
const listOf = <Entry extends v.GenericSchema>(entry: Entry) =>
  v.pipe(
    v.array(v.unknown()),
    v.transform((list) =>
      list.flatMap((one): v.InferOutput<Entry>[] => {
        const { success, output } = v.safeParse(entry, one);
        return success ? [output] : [];
      }),
    ),
  );

/**
 * These let a field be missing but not null, so nulls have to be gone before the schema runs.
 */
const text = v.optional(v.string());
const texts = v.optional(v.array(v.string()));
const number = v.optional(v.number());

/**
 * Lines without a value fail the options, and with them the card that carries them.
 */
const options = v.optional(
  v.object({
    templates: texts,
    periods: texts,
    players: texts,
    teams: texts,
    lines: v.optional(v.object({ value: v.number(), min: number, max: number, increment: number })),
  }),
);
const choiceStructure = v.object({
  operator: text,
  position: text,
  type: text,
  label: text,
  template: text,
  line: number,
});

const cardBase = {
  id: v.string(),
  title: text,
  displayOrder: v.number(),
  cardStyle: text,
  operator: text,
  choiceStructure: v.optional(v.array(choiceStructure)),
  options,
  defaultOptions: options,
  tieInclusiveOptions: v.optional(v.object({ periods: texts })),
};
const subCards = v.pipe(
  v.unknown(),
  v.transform(preprocessSubCards),
  listOf(v.object({ ...cardBase, subType: v.string() })),
);
const staticLine = v.object({ period: v.string(), value: v.number(), min: number, max: number });
const card = v.object({
  ...cardBase,
  type: v.string(),
  staticLines: v.optional(v.array(staticLine)),
  subCards: v.optional(subCards),
});
/**
 * The schema takes any string as type, so the filter before it is what keeps unknown kinds out. It
 * serves cards in groups and those outside them.
 */
const cards = v.optional(v.pipe(v.unknown(), v.transform(preprocessCards), listOf(card)));
const cardGroup = v.object({ id: v.string(), displayOrder: v.number(), title: text, cardStyle: text, cards });

const assets = v.optional(v.object({ headshot: text, teamLogo: text }));
/**
 * Unlike in listOf, one bad entry here, say a team without an id, fails the whole experience.
 */
const mapOf = <Fields extends v.ObjectEntries>(fields: Fields) =>
  v.record(v.string(), v.object({ id: v.string(), description: text, ...fields }));

const experienceSchema = v.object({
  id: text,
  eventId: v.string(),
  sportexEventId: v.string(),
  eventName: text,
  competition: text,
  competitionId: text,
  status: v.enum(Status),
  inPlay: v.optional(v.boolean()),
  hwm: text,
  statusHwm: text,
  content: v.object({ cardGroups: v.optional(listOf(cardGroup)), cards }),
  optionsDescriptions: v.object({
    templates: mapOf({ name: text, choiceOptions: texts }),
    periods: mapOf({ status: text }),
    players: mapOf({ status: text, teamId: text, assets }),
    teams: mapOf({ abbr: text, side: v.optional(v.picklist(['HOME', 'AWAY'])), compositeIds: texts, assets }),
  }),
});

/** The experience as the cards read it; nothing when the answer can't be used. */
export function validateExperience(record: ExperienceRecord | null | undefined): GraphExperience | undefined {
  if (!record) return undefined;
  const experience = preprocessExperience(withoutNulls(record) as GraphExperienceOnWire);
  // The output is built anew with each call, so equal content doesn't mean the same reference.
  const { success, output } = v.safeParse(experienceSchema, experience);
  return success ? output : undefined;
}
