import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { getSessionId, isLoggedIn } from '#/config/session/sessionSelectors';
import { myBetsDefaultStateRecordsActions } from '#/my-bets/model/myBetsActions';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { betsEnded, betsPlaced } from '#/store/betOccasions';
import { LIST_DELAY_IN_MS } from '#/store/inquiry/inquiry';
import type { AppThunk } from '#/store/storeTypes';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BETS_TAB_ID } from '../model/betsTab';
import { eventContentActions } from '../model/content/eventContentSlice';
import { getEventRecord } from '../model/eventRecordSelectors';
import { getActiveEventBets } from './eventBetsRows';

/** Keeps the customer's bets on a game. Those that the game has decided meanwhile may have moved the balance, too. */
const receiveEventBets =
  (eventId: number, bets: MyBetDetails[]): AppThunk =>
  (dispatch, getState) => {
    const openIds = new Set(getActiveEventBets(getState(), { eventId }).map(({ betId }) => betId));
    const closed = bets.filter(({ betId, isSettled }) => isSettled && openIds.has(betId));
    dispatch(eventContentActions.eventBetsReceived({ eventId, bets }));
    if (closed.length > 0) dispatch(myBetsDefaultStateRecordsActions.activeBetsClosed(closed));
  };

const PAUSE_IN_MS = 120_000;
/** Until the list of bets knows of a change. Where it takes longer, it is asked once more. */
const DELAY_IN_MS = 1_000;
/** All who watch a game learn of its beginning and its end in the same two seconds. Each has bets of their own. */
const SPREAD_IN_MS = 10_000;
const MOST_BETS = 100;

const changes = [...betsPlaced, ...betsEnded];

interface EventBetsLoaderProps {
  eventId: number;
  /** What can be done with a bet changes as the game begins. */
  isInPlay: boolean;
  /** The end of a game settles the bets on it. */
  isFinished: boolean;
}

function EventBetsOfCustomer({ eventId, isInPlay, isFinished }: EventBetsLoaderProps) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const isInFront = useHostScreenIsActive();
  const hasRecord = useStateSelector((state) => getEventRecord(state, { eventId }) !== undefined);
  const [bets, setBets] = useState<MyBetDetails[]>();
  const [round, setRound] = useState(0);
  const askNow = () => setRound((count) => count + 1);
  // A service that doesn't answer is asked less and less often; each new round would begin that anew.
  useEffect(() => {
    if (!bets) return undefined;
    const timer = setTimeout(askNow, PAUSE_IN_MS);
    return () => clearTimeout(timer);
  }, [bets]);
  useRequestFor(isInFront ? String(round) : undefined, {
    start: () =>
      methods[HostType.SB_API].getMyBetsEventPage.fetch(
        { _ak: runtimeEnv.getApiKey(ApiKey.QUORVEL) },
        eventId,
        1,
        MOST_BETS,
      ),
    onSuccess: (answer) => setBets(answer.bets),
  });
  // They are asked for with the page and may come before it: their tab stands there from the first, and moves no other.
  useEffect(() => {
    if (hasRecord && bets) dispatch(receiveEventBets(eventId, bets));
  }, [dispatch, eventId, hasRecord, bets]);

  const timers = useRef<readonly ReturnType<typeof setTimeout>[]>([]);
  function askIn(...delaysInMs: number[]) {
    timers.current.forEach(clearTimeout);
    timers.current = delaysInMs.map((delayInMs) => setTimeout(askNow, delayInMs));
  }
  useObserveStoreAction(changes, () => askIn(DELAY_IN_MS, LIST_DELAY_IN_MS));
  const askAfterTurn = useEffectEvent(() => askIn(DELAY_IN_MS + Math.random() * SPREAD_IN_MS));
  const hasOpened = useRef(false);
  useEffect(() => {
    if (hasOpened.current) askAfterTurn();
    hasOpened.current = hasRecord;
  }, [hasRecord, isInPlay, isFinished]);
  const openTab = useStateSelector((state) => getEventRecord(state, { eventId })?.selectedTab);
  useObserveStoreAction<ReturnType<typeof eventContentActions.selectTab>>(
    [eventContentActions.selectTab.type],
    ({ payload }) => {
      // A tab bar names the game by a text. The tab that was open until this press is still the one of the last drawing.
      if (Number(payload.eventId) === eventId && payload.id === BETS_TAB_ID && openTab !== BETS_TAB_ID) askNow();
    },
  );

  useEffect(
    () => () => {
      timers.current.forEach(clearTimeout);
      dispatch(eventContentActions.clearBetsTabFromEvent(eventId));
    },
    [dispatch, eventId],
  );
  return null;
}

/** Keeps the customer's bets on a game current while its page is open. Draws nothing. */
export function EventBetsLoader(props: EventBetsLoaderProps) {
  const hasCustomer = useStateSelector(isLoggedIn);
  const sessionId = useStateSelector(getSessionId);
  // What comes for a former customer finds nobody.
  return hasCustomer ? <EventBetsOfCustomer key={sessionId} {...props} /> : null;
}
