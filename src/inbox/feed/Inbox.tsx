/*
 * Draws the inbox page in one of four states: failed, loading, empty or the list of cards. The
 * card retriever supplies the cards, their total and the way to retry. How far the customer has
 * scrolled is kept here, above the list, which reports it through callbacks. When the page
 * unmounts, those values go into the event for closing.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useCardWidth } from '../cards/cardWidth';
import { ControlCard } from '../cards/ControlCard';
import { AppStateContext } from '../host/AppStateContext';
import { logInboxClosedEvent } from '../host/inboxAnalytics';
import { hasCardsToRender, type InboxContentCard } from '../source/contentCards';
import { useContentCardRetriever } from '../source/useContentCardRetriever';
import { useTheme } from '../theme/useTheme';
import { CARD_SPACE, InboxFeed, ListSpace } from './InboxFeed';

/** The only cards that there may be are those that show nothing. */
const EmptyState = ({ cards }: { cards: readonly InboxContentCard[] }) => (
  <>
    {cards.map((card) => (
      <ControlCard key={card.id} card={card} />
    ))}
    <ScreenEmptyState titleCopy="inbox.empty" subtitleCopy="emptyState.emptyTabState.subtitle" />
  </>
);

/** The places of cards that are on their way. */
function Loading() {
  // The same width as the real cards, so the placeholders give way to them without a change in
  // width.
  const width = useCardWidth();
  const { cards } = useTheme();
  return (
    <SkeletonAnimatableView>
      <ListSpace />
      <Column alignChildren="center" gap={CARD_SPACE} testID="inboxSkeleton">
        {[0, 1, 2, 3].map((card) => (
          <Column
            key={card}
            width={width}
            padding="base"
            gap="siblingSpace"
            borderWidth={1}
            borderColor={cards.border}
            borderRadius={4}
            backgroundColor={cards.background}
          >
            <SkeletonBar width="60%" height={18} />
            <SkeletonBar width="100%" height={14} />
            <SkeletonBar width="80%" height={14} />
          </Column>
        ))}
      </Column>
    </SkeletonAnimatableView>
  );
}

/** What the bookmaker has written to the customer. */
export function Inbox() {
  const { appName, analytics } = useContext(AppStateContext);
  const { feedContainer } = useTheme();
  const { cards, totalNotifications, hasFailed, retry } = useContentCardRetriever();
  // Held here and not in the list, so it outlives a switch to another state and is still at hand
  // when the page closes.
  const [hasScrolled, setHasScrolled] = useState(false);
  // An index from 0. It also stays 0 when the customer never scrolls, so only hasScrolled tells
  // that apart from reaching the first card.
  const [maxScrolledPosition, setMaxScrolledPosition] = useState(0);

  // An effect event sees the values of the latest render. A plain closure in the effect below
  // would log those of the first one: not scrolled, position 0.
  const logClose = useEffectEvent(() =>
    logInboxClosedEvent(analytics, { hasUserScrolled: hasScrolled, maxScrolledPosition }, totalNotifications, appName),
  );
  // The effect does nothing on mount; its cleanup logs when the page goes away.
  useEffect(() => () => logClose(), []);

  // The order matters. A failure comes first, whether or not there are cards. Missing cards mean
  // that they are still loading, while a list with nothing to render counts as empty. Even then
  // its control cards are mounted, since they log their impressions by being drawn.
  function drawState() {
    if (hasFailed) return <FailedPage onRetry={retry} />;
    if (!cards) return <Loading />;
    if (!hasCardsToRender(cards)) return <EmptyState cards={cards} />;
    // The furthest index only grows: reaching 3, then 7, then 5 leaves 7.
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
