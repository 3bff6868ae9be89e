import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import type { PlayerMarketsDocument } from '#/services/documents/live/players';
import type { OperationHandle } from '#/services/http/httpTypes';
import type { Live } from '#/services/liveData/liveAnswers';
import { ReceiveMarketSource } from '#/store/content/contentActions';
import { linkedRecords } from '#/store/content/broughtRecords';
import { useBringRecords } from '#/store/content/useBringRecords';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { usePacedPolling } from '../scores/usePacedPolling';

const FIRST_INTERVAL_IN_MS = 30_000;

type EventId = number | string;
type FetchPlayerMarkets = (eventId: EventId) => OperationHandle<Live<PlayerMarketsDocument>>;

/**
 * The markets on an event's players. Prices of their own come with them; while the view is there, the price streams keep
 * them current under the interest key. While a question fails, the last ones stay open for bets.
 */
function useGetPlayerMarkets(interestKey: string, eventId: EventId | undefined, fetch: FetchPlayerMarkets) {
  const dispatch = useStoreDispatch();
  const bringRecords = useBringRecords();
  const { data } = usePacedPolling(() => fetch(eventId ?? ''), FIRST_INTERVAL_IN_MS, Boolean(eventId));
  const markets = useLastKnown(data);
  const attachments = markets?.attachments;

  useWhenShown(attachments, (isBack) => {
    if (!attachments?.sportsBookMarkets) return undefined;
    // Prices have moved since, where the view was hidden meanwhile.
    if (!isBack) bringRecords(linkedRecords(attachments, ReceiveMarketSource.LiveBetting));
    const marketIds = Object.keys(attachments.sportsBookMarkets);
    dispatch(interestedPollingDataActions.addMarkets({ [interestKey]: marketIds }));
    return () => void dispatch(interestedPollingDataActions.removeMarkets([interestKey]));
  });
  return markets;
}

/** Those beside the rows of the box score. */
export function useGetBoxScorePlayerMarkets(interestKey: string, eventId: EventId | undefined) {
  const { methods } = useDependencies();
  return useGetPlayerMarkets(interestKey, eventId, methods[HostType.QVX_API].getBoxScorePlayerMarkets.fetch);
}

/** Those below the plays. */
export function useGetPlayByPlayPlayerMarkets(interestKey: string, eventId: EventId | undefined) {
  const { methods } = useDependencies();
  return useGetPlayerMarkets(interestKey, eventId, methods[HostType.QVX_API].getPlayByPlayPlayerMarkets.fetch);
}
