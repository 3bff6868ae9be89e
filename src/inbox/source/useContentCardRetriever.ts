import { useEffect, useState } from 'react';
import { answerInTime } from '#/shell/bridge/answerInTime';
import { brazeContentCards, onContentCardsUpdated } from '#/shell/vendors/contentCards';
import { getUnreadCount, type InboxContentCard, readContentCards } from './contentCards';

const PATIENCE_IN_MS = 10_000;

interface Source {
  cards?: readonly InboxContentCard[];
  hasFailed: boolean;
}

/** The customer's cards, kept up to date while the calling view is there. Until the first answer there are none. */
export function useContentCardRetriever() {
  const [{ cards, hasFailed }, setSource] = useState<Source>({ hasFailed: false });
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    let isThere = true;
    function take(list: unknown) {
      const received = readContentCards(list);
      // What the customer has read before is better than nothing.
      if (isThere)
        setSource((last) => (received ? { cards: received, hasFailed: false } : { ...last, hasFailed: true }));
    }
    const updates = onContentCardsUpdated(take);
    const library = brazeContentCards();
    library?.subscribeToContentCardsUpdatedEvent();
    void answerInTime(library?.getContentCards() ?? Promise.resolve([]), PATIENCE_IN_MS).then(take);
    return () => {
      isThere = false;
      updates.remove();
    };
  }, [attempt]);

  return {
    cards,
    unreadCount: getUnreadCount(cards ?? []),
    totalNotifications: cards?.length ?? 0,
    hasFailed: hasFailed && !cards,
    retry() {
      setSource({ hasFailed: false });
      setAttempt(attempt + 1);
    },
  };
}
