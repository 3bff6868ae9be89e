/*
 * Turns the live-data service's list of event records into one document keyed by event id.
 * `getLiveStatsDocument` walks the list in order and builds each entry afresh: helpers reduce the
 * media types and player statistics to known members, and `parseSportDetails` reads the score from
 * the record itself.
 */
import { parseSportDetails, type SportDetails } from './sportDetails';

export interface MediaTypeEntry {
  mediaType: string;
  vizType?: string;
  contentType?: string;
  priority?: number;
  /** A name of the app's icons. */
  vizIcon?: string;
}

/** Null says that there is no figure yet. */
export type PlayerPropStat = { type: 'MARKET'; current?: number | null } | { type: 'SELECTION'; dataFrom: string };

/** One event as the live-data service sends it. */
export interface InPlayRecord extends Readonly<Record<string, unknown>> {
  eventId?: number | string;
  modelType?: string;
  selections?: unknown;
  mediaTypes?: (MediaTypeEntry | null)[] | null;
  playerProps?: Readonly<Record<string, { type?: string; current?: number | null; dataFrom?: string } | null>> | null;
}

export interface LiveStatsRecord {
  eventId: number | string;
  modelType?: string;
  mediaTypes: MediaTypeEntry[];
  sportDetails?: SportDetails;
  selections?: unknown;
  playerProps?: Record<string, PlayerPropStat>;
}

export interface LiveStatsDocument {
  liveStats: Readonly<Record<string, LiveStatsRecord>>;
}

/** Of the statistics beside player markets, those that can be shown. */
function parsePlayerProps({ playerProps }: Pick<InPlayRecord, 'playerProps'>) {
  // Spread into the record, the empty object adds no `playerProps` member; an event whose
  // statistics are all dropped gets an empty map instead.
  if (!playerProps) return {};
  const known: Record<string, PlayerPropStat> = {};
  for (const [marketId, stat] of Object.entries(playerProps)) {
    const { type, current, dataFrom } = stat ?? {};
    // A market's `current` is kept even when null or undefined, whereas a selection without
    // `dataFrom` is dropped, as is a null entry, which has no type.
    if (type === 'MARKET') known[marketId] = { type, current };
    else if (type === 'SELECTION' && dataFrom) known[marketId] = { type, dataFrom };
  }
  return { playerProps: known };
}

const createMediaTypes = ({ mediaTypes }: InPlayRecord): MediaTypeEntry[] =>
  (mediaTypes ?? [])
    .filter((entry) => entry != null)
    .map(({ mediaType, vizType, contentType, priority }) => ({ mediaType, vizType, contentType, priority }));

/** The last record of an event counts. */
export function getLiveStatsDocument(records: unknown): LiveStatsDocument {
  // Anything but an array counts as an empty list, so the answer still has a `liveStats` map.
  const events = Array.isArray(records) ? (records as (InPlayRecord | null)[]) : [];
  const liveStats: Record<string, LiveStatsRecord> = {};
  for (const record of events) {
    if (!record?.eventId) continue;
    // Nothing is merged from an earlier record. Ids 1 and "1" share an entry, since object keys
    // are texts.
    liveStats[record.eventId] = {
      eventId: record.eventId,
      modelType: record.modelType,
      mediaTypes: createMediaTypes(record),
      sportDetails: parseSportDetails(record),
      selections: record.selections,
      ...parsePlayerProps(record),
    };
  }
  return { liveStats };
}
