import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { ControlCard } from '../cards/ControlCard';
import type { InboxContentCard } from '../source/contentCards';

/** The only cards that there may be are those that show nothing. */
export const EmptyState = ({ cards }: { cards: readonly InboxContentCard[] }) => (
  <>
    {cards.map((card) => (
      <ControlCard key={card.id} card={card} />
    ))}
    <ScreenEmptyState titleCopy="inbox.empty" subtitleCopy="emptyState.emptyTabState.subtitle" />
  </>
);
