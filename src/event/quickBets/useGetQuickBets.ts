import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useHasFailed } from '#/config/rendering/useHasFailed';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { SHORTEST_POLL_IN_MS } from '#/live/scores/freshness';
import { usePacedPolling } from '#/live/scores/usePacedPolling';
import type { QuickBetsDocument } from '#/services/documents/live/quickBets';
import { isNotFound } from '#/services/http/answers';
import type { Live } from '#/services/liveData/liveAnswers';
import { ReceiveMarketSource } from '#/store/content/contentActions';
import { linkedRecords } from '#/store/content/broughtRecords';
import { useBringRecords } from '#/store/content/useBringRecords';
import { logQuickBetsAnalytics } from './logQuickBetsAnalytics';

/** Layouts that this app can draw; the service sends them to those who ask. */
const knownTemplates = {
  isNokkNflAnyByAnyEnabled: true,
  isTRAVOKNBAEnableNextBasketMarkets: true,
  isTRAVOKNBAEnableNextBasketTemplates: true,
  isTRAVOKNBAEnableNextPointPill: true,
};

/** Of a game that the service doesn't have, or no longer. It may come: in a minute it is asked for again. */
const noQuickBets: Live<QuickBetsDocument> = { tabs: [], maxAge: 60 };

/** What can be bet on right now, for as long as the view is there. The last answer stays while a question fails. */
export function useGetQuickBets(eventId: number) {
  const { methods, analytics } = useDependencies();
  const bringRecords = useBringRecords();
  const experiment = useFeatureFlag(Multivariant.TRAVOK_QUICK_BETS_MLB_2_117);
  const isMLBQBStatsEnabled = Boolean(experiment && experiment.stats);

  function ask() {
    const request = methods[HostType.QVX_API].getQuickBets.fetch({ eventId, isMLBQBStatsEnabled, ...knownTemplates });
    // The markets come before the list that shows them.
    const promise = request.promise.then(
      (document) => {
        if (document.attachments) bringRecords(linkedRecords(document.attachments, ReceiveMarketSource.LiveBetting));
        return document;
      },
      (error: unknown) => {
        if (isNotFound(error)) return noQuickBets;
        throw error;
      },
    );
    return { ...request, promise };
  }
  const { data, isErrored, isSuccess, makeManualRequest } = usePacedPolling(ask, SHORTEST_POLL_IN_MS);
  const known = useLastKnown(data);
  // From a failure until the next answer, however often it is asked meanwhile.
  const isFailing = useHasFailed(isErrored, isSuccess);

  useWhenOpened(isFailing || undefined, () =>
    logQuickBetsAnalytics(analytics, EventNames.QUICK_BETS_FETCH_ERROR, {
      eventId,
      competition: known?.comp,
      pillText: undefined,
    }),
  );
  return { data: known, hasFailed: !known && isFailing, retry: makeManualRequest };
}
