/*
 * Asks for pulse cards at the pace that the answers themselves set, and tells the page about them
 * through onLoadData. An answer takes two paths: its freshness sets the next interval, while its
 * content goes on only if it differs from the last. New content brings its attached records to the
 * store and is made into items by createPulseItems. If pulse is off or the request has failed, the
 * page gets an empty list that counts as loaded.
 */
import { dequal } from 'dequal';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { PulseItem } from '#/content-components/pulse/pulseTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { RouteName } from '#/config/routes/routeNames';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { withSecondTry } from '#/services/http/withSecondTry';
import type { PulseAnswer } from '#/services/documents/live/pulseCards';
import { ReceiveMarketSource } from '#/store/content/contentActions';
import { getEventCompetitionId } from '#/store/content/eventSelectors';
import { linkedRecords } from '#/store/content/broughtRecords';
import { useBringRecords } from '#/store/content/useBringRecords';
import { useStateSelector } from '#/store/useStateSelector';
import { createPulseItems, type PulsePageType, SGP_FIRST, SINGLES_FIRST } from './pulseItems';

const FIRST_INTERVAL = 5000;
/**
 * A maxAge of 10 with an age of 4 gives 6000 ms. A maxAge of 2 with an age of 1 would give 1000
 * and is raised to this.
 */
const SHORTEST_INTERVAL = 2000;

type AgedAnswer = PulseAnswer & { maxAge?: number; age?: number };

/** An answer that doesn't say how long it stays fresh leaves the pace as it is. */
const intervalAfter = ({ maxAge, age = 0 }: AgedAnswer, current: number) =>
  maxAge === undefined ? current : Math.max(SHORTEST_INTERVAL, (maxAge - age) * 1000);

/**
 * The freshness can differ between two answers with the same cards, so it has to go before they
 * are compared.
 */
const contentOf = ({ maxAge: _maxAge, age: _age, ...content }: AgedAnswer) => content;

/** An answer that says the same as the one before is none. */
function useNews(data: AgedAnswer | undefined, isOver: boolean) {
  const [news, setNews] = useState<AgedAnswer>();
  // Forgetting the news when it is over lets the next answer count as new, even if it says the
  // same as the one before the failure. Both branches set state while rendering and end because
  // their condition is then no longer met.
  if (isOver && news) setNews(undefined);
  else if (!isOver && data && data !== news && !(news && dequal(contentOf(news), contentOf(data)))) setNews(data);
  return news;
}

/** Singles have live prices of their own; the prices of the others come with the cards. */
const hasParlay = ({ cards = [] }: PulseAnswer) => cards.some(({ cardType }) => cardType && cardType !== 'SINGLE');

/**
 * An experiment applies only while scaling is on and the event's competition is in its list.
 * Without an event there is normally no competition, and so no order.
 */
function useOrder(eventId: number | undefined, isScaling: boolean) {
  const competitionId = useStateSelector((state) => getEventCompetitionId(state, { eventId }));
  const sgpFirst = useFeatureFlag(Multivariant.TRAVOK_PULSE_SGP_FIRST_2_109);
  const singlesFirst = useFeatureFlag(Multivariant.TRAVOK_PULSE_STRAIGHTS_FIRST_2_109);
  const applies = (experiment: typeof sgpFirst) =>
    isScaling &&
    competitionId !== undefined &&
    Boolean(experiment && experiment.supportedCompetitionIds?.map(Number).includes(competitionId));
  // Equal means that neither applies or that both do. In both cases the cards keep the service's
  // order.
  if (applies(sgpFirst) === applies(singlesFirst)) return undefined;
  return applies(sgpFirst) ? SGP_FIRST : SINGLES_FIRST;
}

interface PulseRequest {
  pageType: PulsePageType;
  enabled?: boolean;
  eventId?: number;
  location?: RouteName;
  onLoadData(pulse: { items: PulseItem[]; loaded: boolean }): void;
}

/** Recommended bets for a page, kept fresh while the page is in front. */
export function usePulseData({ pageType, enabled = true, eventId, location, onLoadData }: PulseRequest) {
  const { methods } = useDependencies();
  const bringRecords = useBringRecords();
  const region = useStateSelector(getSportsbookRegion);
  const isScaling = useFeatureFlag(Flag.TRAVOK_PULSE_SCALING_2_100);
  const onlyManual = useFeatureFlag(Flag.TRAVOK_PULSE_MANUAL_REC_FILTER_2_101);
  const isOn = useFeatureFlag(Flag.QYT_ENABLE_PULSE);
  const order = useOrder(eventId, isScaling);
  const [latest, setLatest] = useState<AgedAnswer>();
  const [intervalInMs, setIntervalInMs] = useState(FIRST_INTERVAL);
  // The first answer is wanted in any case. After it, without scaling, a page with only singles
  // stops asking, while one parlay among them keeps the requests going.
  const isNeeded = !latest || isScaling || hasParlay(latest);
  // With the pulse tab's own switch, other pages ask once for each visit.
  const isAskedByVisit = useFeatureFlag(Flag.SPRAVEN_PULSE_TAB_SELECTED_POLLING);
  const isOnPulseTab = useStateSelector(({ cache }) => cache.inPlay.selectedTab === String(EventTypeId.PULSE));
  // On other pages the polling lasts until the first answer and then gives way to one request for
  // each visit. It goes on when the pulse tab is selected.
  const isPolled = isNeeded && (!isAskedByVisit || isOnPulseTab || !latest);

  const { data, isErrored, makeManualRequest } = usePollingAPI<AgedAnswer>(
    // A failure takes away what is shown, and on the live page the tab that the customer may be on.
    () =>
      withSecondTry(() =>
        isScaling
          ? methods[HostType.QVX_API].getPulseCards.fetch(region, eventId, location)
          : methods[HostType.PULSE].getPulseCards.fetch(region, eventId),
      ),
    intervalInMs,
    isOn && enabled && isPolled,
  );
  // Compared by reference, so this runs once for each answer and not again in the render that it
  // causes. It comes before useNews because an answer with the same cards may still change the
  // pace.
  if (data && data !== latest) {
    setLatest(data);
    setIntervalInMs(intervalAfter(data, intervalInMs));
  }

  const isVisited = useHostScreenIsActive() && isOn && enabled;
  // Reads the current values without making them dependencies: otherwise the end of polling would
  // look like a new visit. While polling is on it does nothing, so the first visit isn't asked for
  // twice.
  const beginVisit = useEffectEvent(() => void (isAskedByVisit && !isPolled && makeManualRequest()));
  useEffect(() => {
    if (isVisited) beginVisit();
  }, [isVisited]);

  const hasNone = !isOn || isErrored;
  const news = useNews(data, hasNone);
  useWhenOpened(news, ({ scanData }) => {
    bringRecords(linkedRecords(scanData?.attachments ?? {}, ReceiveMarketSource.Pulse));
  });
  // Told once, and again when an experiment that begins makes other items of the same cards.
  const items = useMemo(() => {
    const rules = { pageType, eventId, onlyManual, onlyPublished: isScaling, order };
    // Undefined means that no answer has come yet, while an answer without cards gives an empty
    // list, which is told to the page as loaded.
    return news && createPulseItems(news.cards ?? [], rules);
  }, [news, pageType, eventId, onlyManual, isScaling, order]);
  useWhenOpened(items, (shown) => onLoadData({ items: shown, loaded: true }));
  // False becomes undefined, the same value that news and items have while there is nothing to
  // tell.
  useWhenOpened(hasNone || undefined, () => onLoadData({ items: [], loaded: true }));
}
