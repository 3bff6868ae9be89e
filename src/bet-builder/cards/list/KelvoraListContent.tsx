import { KeyboardAvoidingList } from '#/design-system/sportsbook/lists/KeyboardAvoidingList';
import type { Experience } from '#/services/betBuilder/experienceDocuments';
import { useHandleStaleLogicalClocks } from '../../freshness/useHandleStaleLogicalClocks';
import { AVAILABLE_CHAPI_CARDS, isGroupAvailable } from './cardRegistry';
import { CardGroup } from './CardGroup';
import {
  getCardsOfGroup,
  getSortedCardsAndGroupsByDisplayOrder,
  getSortedCardsByDisplayOrder,
  isGroup,
} from './listItems';

interface KelvoraListContentProps {
  eventId: string;
  content: NonNullable<Experience['content']>;
  meta: Experience['metaData'];
}

/** A game's cards, one below the other. */
export function KelvoraListContent({ eventId, content, meta }: KelvoraListContentProps) {
  const items = getSortedCardsAndGroupsByDisplayOrder(content);
  useHandleStaleLogicalClocks({ eventId, cards: getSortedCardsByDisplayOrder(content) });
  return (
    <KeyboardAvoidingList
      items={items}
      keyExtractor={({ id }) => id}
      keyboardDismissMode="on-drag"
      // Cards are high, and some have dozens of choices: few fill the screen, and each one takes its time.
      nativeInitialNumToRender={3}
      maxToRenderPerBatch={1}
      itemRenderer={(item) => {
        if (isGroup(item)) {
          const cards = getCardsOfGroup(content, item);
          return isGroupAvailable(item.type) ? <CardGroup {...{ group: item, cards, eventId, meta }} /> : null;
        }
        const Card = AVAILABLE_CHAPI_CARDS[item.type ?? ''];
        return Card ? <Card card={item} eventId={eventId} meta={meta} /> : null;
      }}
    />
  );
}
