import { useEffect, useEffectEvent } from 'react';
import { isLoggedOut } from '#/config/session/sessionSelectors';
import { BETS_TAB_ID } from '#/event/model/betsTab';
import { eventContentActions } from '#/event/model/content/eventContentSlice';
import { getEventRecord } from '#/event/model/eventRecordSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { TabRecord } from '../screenState/screenStateTypes';
import { drawTab } from './TabStrip';

interface MyBetsTabProps {
  tab: TabRecord;
  isSelected: boolean;
  press(): void;
  /** Opens a tab that is there for everybody. */
  leave(): void;
}

/** The customer's own bets on the game of the page: a tab that is there as long as they have any. */
export function MyBetsTab({ tab, isSelected, press, leave }: MyBetsTabProps) {
  const dispatch = useStoreDispatch();
  const eventId = Number(tab.eventIds?.[0]);
  const { activeBets = [], settledBets = [] } =
    useStateSelector((state) => getEventRecord(state, { eventId })?.eventBets) ?? {};
  const hasBets = activeBets.length + settledBets.length > 0;
  const isOpened = useStateSelector((state) => getEventRecord(state, { eventId })?.selectedTab === BETS_TAB_ID);
  const isLost = useStateSelector(isLoggedOut) && isSelected;
  const leaveBets = useEffectEvent(leave);
  useEffect(() => {
    if (isLost) leaveBets();
  }, [isLost]);

  // By a press, or by a link that has led to the page.
  const follow = useEffectEvent(() => void (!isSelected && press()));
  useEffect(() => {
    if (hasBets && isOpened) follow();
  }, [hasBets, isOpened]);

  if (!hasBets) return null;
  function open() {
    // Has them asked for anew, too.
    dispatch(eventContentActions.selectTab({ id: BETS_TAB_ID, eventId }));
    // A link to another tab leaves them open: then nothing changes that could be followed.
    if (isOpened) press();
  }
  return drawTab({ ...tab, count: activeBets.length || undefined }, open, isSelected, leave);
}
