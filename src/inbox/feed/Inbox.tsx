import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { AppStateContext } from '../host/AppStateContext';
import { logInboxClosedEvent } from '../host/inboxAnalytics';
import { hasCardsToRender } from '../source/contentCards';
import { useContentCardRetriever } from '../source/useContentCardRetriever';
import { useTheme } from '../theme/useTheme';
import { EmptyState } from './EmptyState';
import { InboxFeed } from './InboxFeed';
import { Loading } from './Loading';

/** What the bookmaker has written to the customer. */
export function Inbox() {
  const { appName, analytics } = useContext(AppStateContext);
  const { feedContainer } = useTheme();
  const { cards, totalNotifications, hasFailed, retry } = useContentCardRetriever();
  const [hasScrolled, setHasScrolled] = useState(false);
  const [maxScrolledPosition, setMaxScrolledPosition] = useState(0);

  const logClose = useEffectEvent(() =>
    logInboxClosedEvent(analytics, { hasUserScrolled: hasScrolled, maxScrolledPosition }, totalNotifications, appName),
  );
  useEffect(() => () => logClose(), []);

  function drawState() {
    if (hasFailed) return <FailedPage onRetry={retry} />;
    if (!cards) return <Loading />;
    if (!hasCardsToRender(cards)) return <EmptyState cards={cards} />;
    return (
      <InboxFeed
        cards={cards}
        totalNotifications={totalNotifications}
        hasScrolled={hasScrolled}
        setHasScrolled={setHasScrolled}
        onReach={(cardIndex) => setMaxScrolledPosition((furthest) => Math.max(furthest, cardIndex))}
      />
    );
  }
  return (
    <Column fill backgroundColor={feedContainer}>
      {drawState()}
    </Column>
  );
}
