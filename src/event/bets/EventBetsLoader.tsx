import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { getSessionId, isLoggedIn } from '#/config/session/sessionSelectors';
import { betslipActions } from '#/betslip/model/betslipSlice';
import {
  myBetsDefaultStateRecordsActions,
  myBetsDefaultStateRecordsBetBackActions,
  myBetsDefaultStateRecordsCashoutActions,
} from '#/my-bets/model/myBetsActions';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BETS_TAB_ID } from '../model/betsTab';
import { eventContentActions } from '../model/content/eventContentSlice';
import { getEventRecord } from '../model/eventRecordSelectors';
import { receiveEventBets } from './receiveEventBets';

const PAUSE_IN_MS = 120_000;
/** Until the list of bets knows of a change. */
const DELAY_IN_MS = 1_000;
const MOST_BETS = 100;

const changes = [
  betslipActions.placeBetSuccess.type,
  myBetsDefaultStateRecordsCashoutActions.cashoutSuccess.type,
  myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess.type,
  myBetsDefaultStateRecordsActions.activeBetsClosed.type,
];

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
  const { data, error, makeManualRequest } = usePollingAPI(
    () =>
      methods[HostType.SB_API].getMyBetsEventPage.fetch(
        { _ak: runtimeEnv.getApiKey(ApiKey.QUORVEL) },
        eventId,
        1,
        MOST_BETS,
      ),
    PAUSE_IN_MS,
  );
  useEffect(() => {
    if (data) dispatch(receiveEventBets(eventId, data.bets));
    if (error) dispatch(eventContentActions.eventBetsNotReceived());
  }, [dispatch, eventId, data, error]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  function askSoon() {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void makeManualRequest(), DELAY_IN_MS);
  }
  useObserveStoreAction(changes, askSoon);
  const askAfterTurn = useEffectEvent(askSoon);
  const hasOpened = useRef(false);
  useEffect(() => {
    if (hasOpened.current) askAfterTurn();
    hasOpened.current = true;
  }, [isInPlay, isFinished]);
  useObserveStoreAction<ReturnType<typeof eventContentActions.selectTab>>(
    [eventContentActions.selectTab.type],
    ({ payload }) => {
      if (payload.eventId === eventId && payload.id === BETS_TAB_ID) void makeManualRequest();
    },
  );

  useEffect(
    () => () => {
      clearTimeout(timer.current);
      dispatch(eventContentActions.clearBetsTabFromEvent(eventId));
    },
    [dispatch, eventId],
  );
  return null;
}

/** Keeps the customer's bets on a game current while its page is open. Draws nothing. */
export function EventBetsLoader(props: EventBetsLoaderProps) {
  const { eventId } = props;
  const hasCustomer = useStateSelector(isLoggedIn);
  const sessionId = useStateSelector(getSessionId);
  const hasRecord = useStateSelector((state) => getEventRecord(state, { eventId }) !== undefined);
  // What comes for a former customer finds nobody.
  return hasCustomer && hasRecord ? <EventBetsOfCustomer key={sessionId} {...props} /> : null;
}
