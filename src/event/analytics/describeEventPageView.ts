import { getLiveRecord } from '#/live/model/liveRecordSelectors';
import { STREAMING_MEDIA_TYPES } from '#/live/model/liveVocabulary';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RootState } from '#/store/storeTypes';
import { getEventRecord } from '../model/eventRecordSelectors';

export interface EventPageView {
  eventId: number;
  state: RootState;
  isInPlay: boolean;
  /** What the customer looks at: the odds, the plays … */
  selectedPill: string;
}

const words = (pathPart: unknown) => (typeof pathPart === 'string' ? pathPart.replaceAll('-', ' ') : undefined);
const withoutId = (eventName: unknown) =>
  typeof eventName === 'string' ? eventName.replace(/-[^-]*$/, '') : undefined;

/** What analytics learn of the view of a game's page. */
export function describeEventPageView({ eventId, state, isInPlay, selectedPill }: EventPageView) {
  const { path = '', params = {} } = getGlobalRouterState()?.route ?? {};
  const record = getEventRecord(state, { eventId });
  const { activeBets = [], settledBets = [] } = record?.eventBets ?? {};
  const mediaTypes = getLiveRecord(state, { eventId })?.mediaTypes ?? [];
  return {
    tab: record?.selectedTabName || params.tab || 'default',
    sport: params.eventTypeName,
    competition: words(params.competitionName),
    // An address may name no game.
    eventId: eventId || '',
    eventName: words(withoutId(params.eventName)),
    page: path.split('?')[0]?.split('/').at(-1),
    inPlay: isInPlay,
    isStreaming: mediaTypes.some(({ mediaType }) => STREAMING_MEDIA_TYPES.includes(mediaType)),
    isMyBets: activeBets.length + settledBets.length > 0,
    eventPageTab: selectedPill.replaceAll('-', '_'),
  };
}
