/*
 * Lists the content's cards and groups in display order and picks a component for each by its
 * type. The cards also go to useHandleStaleLogicalClocks, together with the event.
 */
import type { Experience } from '#/services/betBuilder/experienceDocuments';
import { useHandleStaleLogicalClocks } from '../../freshness/useHandleStaleLogicalClocks';
import { AVAILABLE_CHAPI_CARDS, isGroupAvailable } from './cardRegistry';
import { CardGroup } from './CardGroup';
import { CardList } from './CardList';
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

/** The cards that the service offers for a game. */
export function KelvoraListContent({ eventId, content, meta }: KelvoraListContentProps) {
  const items = getSortedCardsAndGroupsByDisplayOrder(content);
  // Gets cards alone, unlike the list's items, which mix cards with groups.
  useHandleStaleLogicalClocks({ eventId, cards: getSortedCardsByDisplayOrder(content) });
  return (
    <CardList
      items={items}
      itemRenderer={(item) => {
        if (isGroup(item)) {
          const cards = getCardsOfGroup(content, item);
          // A group of an unavailable type is left out without a message.
          return isGroupAvailable(item.type) ? <CardGroup {...{ group: item, cards, eventId, meta }} /> : null;
        }
        // A card of unknown type is skipped here, whereas inside a group it gives way to an error.
        const Card = AVAILABLE_CHAPI_CARDS[item.type ?? ''];
        return Card ? <Card card={item} eventId={eventId} meta={meta} /> : null;
      }}
    />
  );
}
