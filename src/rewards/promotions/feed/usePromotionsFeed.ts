import { useEffect, useEffectEvent, useRef } from 'react';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import type { StartRequest } from '#/services/http/hooks/requestState';
import { betsEnded, betsPlaced } from '#/store/betOccasions';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { promotionsActions } from '../../model/promotionsSlice';

const POLLING_INTERVAL = 60_000;

interface PromotionsFeed<Answer> {
  start: StartRequest<Answer>;
  /** Another text is another request, which is made at once. */
  requestKey: string;
  onAnswer(answer: Answer): void;
}

/** Keeps promotions current: a log-in, or a bet that is placed or ends, may have changed what the customer is offered. */
export function usePromotionsFeed<Answer>({ start, requestKey, onAnswer }: PromotionsFeed<Answer>) {
  const feed = usePollingAPI(start, POLLING_INTERVAL);
  const isActive = useHostScreenIsActive();
  const occasion = `${useStateSelector(isLoggedIn)} ${requestKey}`;

  const askedFor = useRef(occasion);
  const askAgain = useEffectEvent(() => void feed.makeManualRequest());
  useEffect(() => {
    // The first request, and the one on return to the screen, are the polling's.
    if (isActive && askedFor.current !== occasion) askAgain();
    askedFor.current = occasion;
  }, [isActive, occasion]);
  // An answer that was asked for before would take the offer back.
  useObserveStoreAction([promotionsActions.receiveOptInPromotion.type], () => void feed.makeManualRequest());
  useObserveStoreAction([...betsPlaced, ...betsEnded], () => void (isActive && feed.makeManualRequest()));
  useWhenOpened(feed.data, onAnswer);
  return feed;
}
