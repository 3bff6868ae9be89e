/*
 * Reads the answers of the facet search, which are trees of hits with the records they refer to
 * attached beside them. The helpers at the top walk the tree and turn a missing branch into an
 * empty one, so the readers below need few checks of their own. One reader finds a competition and
 * its event type, one joins the in-play state from the tree to the attached events, and one uses
 * the attachments alone.
 */
import type { EventRecord } from '#/store/content/contentRecords';
import { toCompetitionRecords, toEventDetails } from '../documents/records/eventRecords';
import { type LinkedAttachments, toLinkedRecords } from '../documents/records/linkedRecords';
import { mapRecords } from '../documents/records/marketRecords';

/**
 * A hit and, under `next`, the facet that divides it further. Both `key` and `next` may be a
 * string instead of an object, so they are read through `keyOf` and `valuesOf`.
 */
interface FacetValue {
  key: { competitionId?: number; eventTypeId?: number; eventId?: number } | '';
  value?: string;
  next?: Facet | '';
}

interface Facet {
  type?: string;
  values?: FacetValue[];
}

export interface FacetAnswer {
  facets?: Facet[];
  attachments?: LinkedAttachments;
}

/** There may be no hit, but the answer says so. */
export type FoundFacetAnswer = FacetAnswer & Required<Pick<FacetAnswer, 'facets'>>;
/** With the records that the hits are about. */
export type AttachedFacetAnswer = FacetAnswer & Required<Pick<FacetAnswer, 'attachments'>>;

const keyOf = (value: FacetValue | undefined) => (value?.key ? value.key : {});
const valuesOf = (facet: Facet | '' | undefined) => (facet ? (facet.values ?? []) : []);

/**
 * Shared by all answers without a hit, so nobody may alter it.
 */
const nothingFound: FacetValue = { key: '', next: '' };

/** Which competition carries a name. */
export const CompetitionNameFacetSearchDocument = {
  Parser: {
    parse({ response }: { response?: FacetAnswer }) {
      const attachments = response?.attachments ?? {};
      const found = valuesOf(response?.facets?.[0]);
      // There is at least one value even when nothing was found, so the first can be read; the ids
      // then come out as 0.
      const allValues = found.length > 0 ? found : [nothingFound];
      const competitionId = keyOf(allValues[0]).competitionId ?? 0;
      const competition = attachments.competitions?.[competitionId];
      // An id of 0 means no hit and passes. A hit without its attached record throws, because the
      // name could not be told.
      if (competitionId && !competition) throw new Error(`The answer lacks the competition ${competitionId}.`);
      return {
        allValues,
        attachments,
        competitionId,
        competitionName: competition?.name ?? '',
        eventTypeId: keyOf(valuesOf(allValues[0]?.next)[0]).eventTypeId ?? 0,
      };
    },
  },
};

/** By event id. */
function parseEventInPlayFacets(facets: readonly Facet[] = []): ReadonlyMap<number, boolean> {
  const events = valuesOf(facets.find(({ type }) => type === 'EVENT'));
  return new Map(
    events.flatMap((value) => {
      const { eventId } = keyOf(value);
      // Event 7 with a first nested value of 'true' gives 7 → true; another value, or none, gives
      // false. Events that the facet leaves out are not in the map, so looking them up gives
      // undefined.
      return eventId ? [[eventId, valuesOf(value.next)[0]?.value === 'true'] as const] : [];
    }),
  );
}

/** The events beside the one on screen. */
export function getFacetSearchEventHeaderData({ facets, attachments }: AttachedFacetAnswer) {
  // The first competition counts, and its id is written to all the events below.
  const [competition] = Object.values(toCompetitionRecords(attachments.competitions));
  const competitionId = competition?.competitionId;
  const inPlay = parseEventInPlayFacets(facets);
  const events: Record<string, EventRecord> = {};
  // Without a competition id no event is kept, since the records could not say where they belong.
  for (const event of competitionId ? Object.values(attachments.events ?? {}) : []) {
    if (event?.eventId) events[event.eventId] = { ...event, competitionId, inPlay: inPlay.get(event.eventId) };
  }
  // The answer may say nothing of video: then what a page knows of it stays.
  const toRecord = (event: EventRecord) => ({ ...toEventDetails(event), videoAvailable: event.videoAvailable });
  return { competitionName: competition?.name ?? '', events: mapRecords<EventRecord, EventRecord>(events, toRecord) };
}

/** Markets that were asked for by id, with all they belong to. */
export const getFacetSearchMarketData = ({ attachments }: AttachedFacetAnswer) => toLinkedRecords(attachments);
