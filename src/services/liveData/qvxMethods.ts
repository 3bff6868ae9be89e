import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { isWeb } from '#/config/platform/platformChecks';
import type { BoxScoreConfig, BoxScoreDocument } from '../documents/live/boxScore';
import type { EventPageDocument } from '../documents/live/eventPage';
import type { PlayByPlayDocument } from '../documents/live/playByPlay';
import { type PlayerPropsDocument, playerPropsNeeds } from '../documents/live/playerProps';
import type { LivePlayersDocument, PlayerMarketsDocument } from '../documents/live/players';
import type { PulseAnswer } from '../documents/live/pulseCards';
import type { QuickBetsDocument, QuickBetsMarket } from '../documents/live/quickBets';
import type {
  EventPageScore,
  LiveEventStatusDocument,
  ScoreDocument,
  VideoStreamDetails,
} from '../documents/live/scores';
import type { Needs } from '../documents/needs';
import { path, pathOf } from '../http/addresses';
import type { HttpClient } from '../http/httpTypes';
import { askInBatches, requestsTo } from '../http/requests';
import { encodeCohort, getFirstEnabledCohort } from '../http/session/pricingCohort';
import type { ReplayHeaders } from '../replay/replayHeaders';
import { toAged, toLive, toTagged } from './liveAnswers';
import { listEventPageFlags, listQuickBetsFlags, listRecommenderFlags, type QuickBetsSwitches } from './requestFlags';

type EventId = number | string;

/** The markets on players beside the plays, and those beside the box score. */
const PlayerMarketsPath = { PlayByPlay: 'pbp', BoxScore: 'box-score' } as const;

const quickBetsMarket: Needs<QuickBetsMarket> = {
  key: 'any',
  marketId: 'any',
  marketName: 'any',
  type: 'any',
  selections: [{ key: 'any', selectionId: 'any', selectionName: 'any' }],
};
const quickBets: Needs<QuickBetsDocument> = { tabs: [{ title: 'any', markets: [quickBetsMarket] }] };

const channel = isWeb ? 'WEB' : 'MOBILE';

/** Live scores and statistics, and what the event's page, quick bets and pulse cards are made of. */
export function qvxMethods(api: HttpClient, regionCode: string) {
  const { get } = requestsTo(api, { host: HostType.QVX_API });
  const region = QVFeatureFlags.get(Flag.ENABLE_QUORVEL_EXPLORE_QA_OVERRIDE) ? `${regionCode}-qa` : regionCode;

  const playerMarkets = (place: (typeof PlayerMarketsPath)[keyof typeof PlayerMarketsPath]) => ({
    fetch: (eventId: EventId) =>
      get(
        path`/v1/live/event/${eventId}/player-markets/${region.toLowerCase()}/${place}`,
        {
          needs: {
            groups: [{ type: 'any' }],
            groupMap: { '*': { '*': { 'markets?': [{ marketId: 'any', 'stats?': [] }] } } },
          },
        },
        toLive<PlayerMarketsDocument>,
      ),
  });

  return {
    getScore: {
      fetch: (eventId: EventId, otherRegion: string | null, headers?: ReplayHeaders) =>
        get(
          path`/v1/live/event/${eventId}/score/${otherRegion ?? region}`,
          // A football play may have one of its two lines only. Where both are left out, the field shows none.
          { needs: {}, headers, keptNulls: ['scrimmageLine', 'yardLine'] },
          toLive<ScoreDocument>,
        ),
    },
    getLiveEventStatus: {
      fetch: (eventId: EventId, headers?: ReplayHeaders) =>
        get(
          path`/v1/live/event/${eventId}/status/${region}`,
          { needs: { status: 'any' }, headers },
          toLive<LiveEventStatusDocument>,
        ),
    },
    getBoxScore: {
      fetch: (eventId: EventId) =>
        get(
          path`/v1/live/event/${eventId}/box-score`,
          { needs: { groups: { '*': [{ id: 'any', key: 'any' }] } } },
          toLive<BoxScoreDocument>,
        ),
    },
    getBoxScoreConfig: {
      fetch: (eventId: EventId) =>
        get(
          path`/v1/live/event/${eventId}/box-score/config`,
          { needs: { groups: [{ key: 'any', label: 'any', columns: [{ key: 'any', label: 'any' }] }] } },
          toLive<BoxScoreConfig>,
        ),
    },
    getBoxScorePlayerMarkets: playerMarkets(PlayerMarketsPath.BoxScore),
    getPlayByPlayPlayerMarkets: playerMarkets(PlayerMarketsPath.PlayByPlay),
    getPlayByPlays: {
      fetchAll: (eventId: EventId) =>
        get(path`/v1/live/event/${eventId}/pbp`, { needs: {} }, toTagged<PlayByPlayDocument>),
      /** Only the section that is being played. */
      fetchCurrent: (eventId: EventId) =>
        get(path`/v1/live/event/${eventId}/pbp/current`, { needs: {} }, toLive<PlayByPlayDocument>),
    },
    getPlayers: {
      fetch: (eventId: EventId) =>
        get<LivePlayersDocument>(path`/v1/live/event/${eventId}/players`, {
          needs: { event: {}, playerMap: { '*': {} } },
        }),
    },
    /** The role that answers is the caller's choice: there is one for development, too. */
    getPlayerProps: {
      fetch: (competitionName: string | undefined, host: HostType) =>
        get<PlayerPropsDocument>('/v1/player-props', {
          needs: playerPropsNeeds,
          host,
          query: { comp: competitionName },
        }),
    },
    getPulseCards: {
      /** Of the whole region, or only those for a place in the app or for one event; event 0 is none. */
      fetch(cardsRegion: string, eventId?: number, location?: string) {
        const hasLocation = location && QVFeatureFlags.get(Flag.BRILTO_PULSE_GET_CARDS_WITH_LOCATION);
        const scope = [...(hasLocation ? ['location', location] : []), ...(eventId ? ['event', eventId] : [])];
        const cohort = getFirstEnabledCohort();
        const query = { ...(cohort && { [cohort.key]: encodeCohort(cohort) }), flags: listRecommenderFlags() };
        return get(
          pathOf('v1', 'pulse', 'cards', cardsRegion, ...scope),
          { needs: { cards: [{ id: 'any' }] }, query },
          toAged<PulseAnswer>,
        );
      },
    },
    getQuickBets: {
      fetch({ eventId, apiKey, ...switches }: QuickBetsSwitches & { eventId: EventId; apiKey?: string }) {
        const key = apiKey ? [apiKey] : [];
        return get(
          pathOf('v1', 'live', 'event', eventId, 'quick-bets', region, ...key),
          { needs: quickBets, query: { flags: listQuickBetsFlags(switches) } },
          toLive<QuickBetsDocument>,
        );
      },
    },
    getEventPage: {
      fetch: (eventId: EventId, headers?: ReplayHeaders) =>
        get(
          path`/v1/event-page/${eventId}/initial-state/${region}`,
          {
            needs: { eventInfo: {}, content: { odds: { tabsDisplayOrder: [] } } },
            query: { flags: listEventPageFlags(), channel },
            headers,
          },
          toTagged<EventPageDocument>,
        ),
    },
    getEventPageScore: {
      fetch: (eventId: EventId, headers?: ReplayHeaders) =>
        get(
          path`/v1/event-page/${eventId}/score`,
          { needs: {}, query: { channel, state: region }, headers },
          toLive<EventPageScore>,
        ),
    },
    getMediaTypes: {
      fetch: (eventId: EventId, headers?: ReplayHeaders) =>
        get(
          path`/v1/event-page/${eventId}/media-types`,
          { needs: {}, query: { channel, state: region }, headers },
          toLive<Pick<EventPageScore, 'mediaTypes'>>,
        ),
    },
    getVideoStreamDetails: {
      fetch: (eventIds: readonly EventId[]) =>
        askInBatches(
          eventIds,
          (batch, source) =>
            get<VideoStreamDetails[]>('/v1/live/event-ids/stream-details', {
              needs: [{ eventId: 'any', channelTypeId: 'any' }],
              source,
              query: { externalIdSource: 1, externalIds: batch },
            }),
          (parts) => parts.flat(),
        ),
    },
  };
}
