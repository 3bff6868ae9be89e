/*
 * Builds the operations that load pages, navigation data and the customer's bets from the `SB_API`
 * host. A `fetch` puts its arguments, the time zone and feature switches into a query, states in
 * `needs` what it asks of the answer, and in most cases adds a parser, so that callers receive a
 * laid-out document instead of the raw one. Flags are read during the call, so a changed flag
 * counts from the next request on. Only a request for bets by their ids is split into batches and
 * merged again.
 */
import { currentIANAForState } from '#/config/dates/regionZones';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import {
  EVENT_PAGE_BETS_SORT_DIRECTION,
  mergeMyBetsDocuments,
  MY_BETS_PARAMS,
  MY_BETS_RECORDS_BATCH,
  parseMyBetsResponse,
  type SortInstruction,
} from '../documents/myBets';
import type { Needs } from '../documents/needs';
import { CompetitionLayoutDocumentParser } from '../documents/pages/competitionLayout';
import { parseContentManagedPage } from '../documents/pages/contentManagedPage';
import { layoutEventDocumentParser } from '../documents/pages/eventLayout';
import { parseInPlayResponse } from '../documents/pages/inPlayPage';
import type { PageDocument, TabsDocument } from '../documents/pages/pageDocuments';
import type { QueryParameters, QueryValue } from '../http/addresses';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { askInBatches, requestsTo } from '../http/requests';
import { listEventPageFlags } from '../liveData/requestFlags';
import type { ReplayHeaders } from '../replay/replayHeaders';
import type { ApplicationContext } from './applicationContext';

/**
 * Sent as one comma-separated value. `getApplicationContext` may append another entry with a comma
 * of its own, so the text must not end in one.
 */
export const dataEntries = 'POPULAR_BETTING,QUICK_LINKS,AZ_BETTING,EVENT_TYPES,TEASER_COMPS';

/**
 * Shared by the competition page and the event page, whose parsers both take a `TabsDocument`.
 */
const ofTabs: Needs<TabsDocument> = { layout: { tabsDisplayOrder: [] } };

type ApplicationKey = string | undefined;
type Id = number | string;

interface LivePageSwitches {
  includeLiveCasino?: boolean;
  includeRacing?: boolean;
}

/** Switches that are off aren't sent at all. */
const onlyIfOn = (isOn: unknown) => (isOn ? true : undefined);
/**
 * Reads the flag on each call, not when the module loads, so `QVFeatureFlags` has to exist only by
 * the first request. A flag with any truthy value, such as the name of a variant, becomes plain
 * `true`.
 */
const isOn = (flag: Flag) => onlyIfOn(QVFeatureFlags.get(flag));

/** A region without a zone of its own leaves the choice to the service. As an item of a list its slash goes encoded. */
function getTimeZone(region: string): QueryValue {
  const zone = currentIANAForState(region);
  return zone ? [zone] : undefined;
}

/**
 * Turns a list such as `['a', 'b']` into `{ a: true, b: true }`. A name that isn't listed gets no
 * key at all, not `false`.
 */
const getEventPageSwitches = () => Object.fromEntries(listEventPageFlags().map((name) => [name, true]));

/** The pages that the app shows, their navigation, and the customer's bets. */
export function contentMethods(api: HttpClient) {
  // The region requirement holds for every operation below. What only bets need, such as
  // authentication, is added call by call through `forBets`.
  const { get } = requestsTo(api, { host: HostType.SB_API, requiresRegion: true });
  // A selection whose result is null is followed, and has none yet.
  const forBets = { needs: {}, requiresAuth: true, requiresApplicationKey: true, keptNulls: ['result'] };

  return {
    getApplicationContext: {
      fetch(_ak: ApplicationKey, _region: string, headers?: ReplayHeaders) {
        // With the flag on, the value ends in `TEASER_COMPS,OBP_CONTEXT`.
        const entries = isOn(Flag.ZEP_ENABLE_KELVORA_TAB) ? `${dataEntries},OBP_CONTEXT` : dataEntries;
        // No parser follows, so these `needs` are all that this call sets behind the promise of
        // `ApplicationContext` that `eventTypes` is present.
        return get<ApplicationContext>('/application-context', {
          needs: { eventTypes: { '*': { eventTypeId: 'any', name: 'any' } } },
          query: { dataEntries: entries, _ak },
          headers,
        });
      },
    },

    getCompetitonPageData: {
      // The query is the caller's alone: neither a key nor a time zone is added here.
      fetch: (parameters: QueryParameters) =>
        get('/competition-page', { needs: ofTabs, query: parameters }, ({ data }: ServiceResponse<TabsDocument>) =>
          CompetitionLayoutDocumentParser.parse({ response: data }),
        ),
    },

    getContentManagedPage: {
      // `_ak` and `timezone` stand after the caller's parameters and replace theirs. That holds
      // even for a region without a zone, where `undefined` takes the place of a time zone that
      // the caller passed.
      fetch: (_ak: ApplicationKey, region: string, parameters: QueryParameters, headers?: ReplayHeaders) =>
        get(
          '/content-managed-page',
          { needs: { layout: {} }, query: { ...parameters, _ak, timezone: getTimeZone(region) }, headers },
          ({ data }: ServiceResponse<PageDocument>) => parseContentManagedPage(data),
        ),
    },

    getEventPageData: {
      // The switches are spread last, so a listed one is `true` whatever the caller passed under
      // that name.
      fetch: (parameters: QueryParameters, headers?: ReplayHeaders) =>
        get(
          '/event-page',
          { needs: ofTabs, query: { ...parameters, ...getEventPageSwitches() }, headers },
          ({ data }: ServiceResponse<TabsDocument>) => layoutEventDocumentParser.parse({ response: data }),
        ),
    },

    getInPlayContent: {
      fetch(
        {
          apiKey,
          sportsbookRegion,
          eventTypeId,
          includeTabs = false,
          includeLiveCasino,
          includeRacing,
        }: LivePageSwitches & {
          apiKey: ApplicationKey;
          sportsbookRegion: string;
          eventTypeId?: number;
          includeTabs?: boolean;
        },
        headers?: ReplayHeaders,
      ) {
        // An `eventTypeId` of 0 is left out like a missing one. `includeTabs` keeps its `false`,
        // unlike the two switches above it, which become `undefined` when off.
        const query = {
          timezone: getTimeZone(sportsbookRegion),
          eventTypeId: eventTypeId || undefined,
          includeLiveCasino: onlyIfOn(includeLiveCasino),
          includeRacing: onlyIfOn(includeRacing),
          includeTabs,
          _ak: apiKey,
        };
        // The parser gets `eventTypeId` as the caller gave it, so a 0 that the query leaves out
        // still reaches it.
        return get('/in-play', { needs: { layout: {} }, query, headers }, ({ data }: ServiceResponse<PageDocument>) =>
          parseInPlayResponse(eventTypeId, data),
        );
      },
    },

    getInPlayCounter: {
      // Asks with the same zone and switches as `getInPlayContent`. The two must be given the same
      // values if the count is to match the page.
      fetch: (
        _ak: ApplicationKey,
        region: string,
        includeLiveCasino?: boolean,
        includeRacing?: boolean,
        headers?: ReplayHeaders,
      ) =>
        get(
          '/in-play/counter',
          {
            needs: {},
            query: {
              includeTabs: false,
              timezone: getTimeZone(region),
              includeLiveCasino: onlyIfOn(includeLiveCasino),
              includeRacing: onlyIfOn(includeRacing),
              _ak,
            },
            headers,
          },
          parseInPlayCountResponse,
        ),
    },

    getMyBets: {
      // Works in two ways. Without `betIds` it reads one window of records, counted from 1 with
      // both ends included. With `betIds` it asks for just those bets, and the caller's
      // `fromRecord` and `toRecord` no longer matter.
      fetch(
        _ak: ApplicationKey,
        isSettled: boolean,
        fromRecord = 1,
        toRecord = MY_BETS_RECORDS_BATCH,
        stateOverride?: string,
        betIds: readonly Id[] = [],
        { sortDirection, sortParameter }: SortInstruction = {},
      ) {
        const { ASC, DESC, CLOSEST_START_TIME, SETTLEMENT_DATE } = MY_BETS_PARAMS;
        const options = { ...forBets, requiresVersion: true, stateOverride };
        // Settled bets are sorted by settlement date, latest first, and a sort order from the
        // caller is ignored. For open bets each half has its own default: a caller who passes only
        // `DESC` gets the closest start time in descending order. The adaptive token flag goes in
        // as it is, so here an off flag isn't turned into `undefined`.
        const query = {
          isSettled,
          fromRecord,
          toRecord,
          sortDir: isSettled ? DESC : (sortDirection ?? ASC),
          sortParam: isSettled ? SETTLEMENT_DATE : (sortParameter ?? CLOSEST_START_TIME),
          adaptiveTokenEnabled: QVFeatureFlags.get(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN),
          disableLiveEventLinks: isOn(Flag.TRAVOK_DISABLE_MYBETS_EVENT_LINKS),
          _ak,
        };
        // An empty list means no filter by id, not that no bets are wanted.
        if (betIds.length === 0) return get('/fetch-my-bets', { ...options, query }, parseMyBetsResponse);
        // Each batch goes through `parseMyBetsResponse` first, so the merge joins parsed
        // documents, not raw answers.
        return askInBatches(
          betIds,
          (batch, source) => {
            // The window must span the whole batch, or bets at its end would be missing: 20 ids
            // give records 1 to 20. Ids given as text become numbers, '12' turning into 12, so
            // they have to be numeric.
            const ofBatch = { fromRecord: 1, toRecord: batch.length, betIds: batch.map(Number) };
            return get('/fetch-my-bets', { ...options, source, query: { ...query, ...ofBatch } }, parseMyBetsResponse);
          },
          mergeMyBetsDocuments,
        );
      },
    },

    getMyBetsEventPage: {
      fetch(extra: QueryParameters, eventId: Id, fromRecord: number, toRecord: number) {
        // `extra` comes last and can replace any entry here, the event and the window included. On
        // the content-managed page it is the other way round, and the caller's parameters yield.
        const query = {
          toRecord,
          fromRecord,
          sortDir: EVENT_PAGE_BETS_SORT_DIRECTION,
          eventIds: eventId,
          disableLiveEventLinks: isOn(Flag.TRAVOK_DISABLE_MYBETS_EVENT_LINKS),
          ...extra,
        };
        // The event's id also travels as `metaData`, beside the query. `requiresVersion` is set in
        // `getMyBets` but not here.
        return get('/fetch-my-bets', { ...forBets, metaData: { eventId }, query }, parseMyBetsResponse);
      },
    },
  };
}

/** How many events are live; nothing where the answer doesn't say, which isn't the same as none. */
function parseInPlayCountResponse({ data }: Pick<ServiceResponse<{ counter?: number }>, 'data'>) {
  // An answer of `{ counter: 0 }` gives 0, and `{}` gives `undefined`. A default of 0 here would
  // make the two look the same.
  return { counter: data.counter };
}
