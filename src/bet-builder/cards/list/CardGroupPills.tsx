/*
 * Draws a pill for each card of a group and, on a press, dispatches the choice to the store and
 * then logs it as a filter.
 */
import type { BuilderCard } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logFilterAppliedThunk } from '../../analytics/cardEvents';
import { obpActions } from '../../model/obpSlice';
import { PillBar } from './PillBar';

interface CardGroupPillsProps {
  groupId: string;
  cards: readonly BuilderCard[];
  selectedCardId: string;
  eventId: string;
}

/** The pills of a group that the content service has laid out. */
export function CardGroupPills({ groupId, cards, selectedCardId, eventId }: CardGroupPillsProps) {
  const dispatch = useStoreDispatch();
  function select(cardId: string) {
    // The pill bar reports just an id, so the type and title for the log are looked up here;
    // without a match both are undefined.
    const { type, title } = cards.find(({ id }) => id === cardId) ?? {};
    dispatch(obpActions.setSelectedCardGroupPillV2({ eventId, groupId, pillId: cardId }));
    // The const assertion keeps the filter's fixed words as literal types instead of widening them
    // to string.
    const filter = { filterName: 'market', filterType: 'pills', filterValue: title, cardType: type } as const;
    dispatch(logFilterAppliedThunk(filter));
  }
  return <PillBar pills={cards} selectedId={selectedCardId} onSelect={select} />;
}
