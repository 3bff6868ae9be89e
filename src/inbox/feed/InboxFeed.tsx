/*
 * Draws the cards as a scrolling list and tells the vendor which of them came into sight. Each
 * change of the visible items passes through one handler, which reports the furthest index and
 * logs impressions for cards not logged before. The ids logged are kept in state, and drawing uses
 * them to keep the unread mark on.
 */
import { useState } from 'react';
import type { ViewToken } from 'react-native';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { List } from '#/design-system/sportsbook/lists/List';
import { brazeContentCards } from '#/shell/vendors/contentCards';
import type { CardProps } from '../cards/cardProps';
import { findCardKind } from '../cards/cardKinds';
import { useCardWidth } from '../cards/cardWidth';
import { CONTROL_CARD, type InboxContentCard } from '../source/contentCards';

interface InboxFeedProps extends Pick<CardProps, 'hasScrolled' | 'totalNotifications'> {
  cards: readonly InboxContentCard[];
  /**
   * Takes only true: once the customer has scrolled, nothing here takes that back.
   */
  setHasScrolled: (hasScrolled: true) => void;
  /** Learns of each card, by its place in the list, that scrolling brings into sight. */
  onReach: (cardIndex: number) => void;
}

export const CARD_SPACE = 7;
export const ListSpace = () => <Box height={16} />;

/** The cards. Those that the customer gets to see are read from the next visit on; till then they keep their mark. */
export function InboxFeed({ cards, hasScrolled, totalNotifications, setHasScrolled, onReach }: InboxFeedProps) {
  const width = useCardWidth();
  // Lasts as long as this list is mounted, so a new visit starts with an empty set and shows what
  // the vendor then says.
  const [seenIds, setSeenIds] = useState<ReadonlySet<string>>(new Set());

  function see({ viewableItems }: { viewableItems: ViewToken<InboxContentCard>[] }) {
    // Cards in sight before any scrolling aren't reported. The 0 covers an empty list of items,
    // for which Math.max would give -Infinity.
    if (hasScrolled) onReach(Math.max(0, ...viewableItems.map(({ index }) => index ?? 0)));
    // Control cards are left out because they log their own impression when mounted, and cards
    // already seen because scrolling back to them would count them twice.
    const news = viewableItems
      .map(({ item }) => item)
      .filter(({ id, pc, viewed }) => !viewed && pc !== CONTROL_CARD && !seenIds.has(id));
    // Without this, each change of the visible items would store a new set and render the list
    // again for nothing.
    if (news.length === 0) return;
    setSeenIds(new Set([...seenIds, ...news.map(({ id }) => id)]));
    brazeContentCards()?.logContentCardImpression(news);
  }

  // A seen card is drawn as not viewed even if the vendor has marked it since, so its mark doesn't
  // vanish under the customer's eyes. A control card gets no margin, as it would leave a gap where
  // nothing shows.
  function drawCard(card: InboxContentCard, cardIndex: number) {
    const Card = findCardKind(card.pc);
    return (
      <Box width={width} alignSelf="center" marginBottom={card.pc === CONTROL_CARD ? 0 : CARD_SPACE}>
        <Card
          card={seenIds.has(card.id) ? { ...card, viewed: false } : card}
          cardIndex={cardIndex}
          hasScrolled={hasScrolled}
          totalNotifications={totalNotifications}
        />
      </Box>
    );
  }

  return (
    <List
      fill
      items={cards}
      itemRenderer={drawCard}
      keyExtractor={({ id }) => id}
      headerComponent={ListSpace}
      footerComponent={ListSpace}
      handleViewableItemsChanged={see}
      onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y > 0 && setHasScrolled(true)}
    />
  );
}
