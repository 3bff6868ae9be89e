/*
 * Shows a group of cards as a title, a bar of pills and the one card that is chosen. A press on a
 * pill dispatches the card's id for this event and group, and CardGroup reads the group's selected
 * pill from the store to find the card to render. The title, the selected pill and the content all
 * follow from that same card, so they can't disagree.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logFilterAppliedThunk } from '../../analytics/cardEvents';
import { obpActions } from '../../model/obpSlice';
import { getEventStatus } from '../../model/selectors/eventSelectors';
import { CardContainer } from '../frame/CardContainer';
import { CardFullError } from '../frame/CardFullError';
import { AVAILABLE_CHAPI_CARDS } from './cardRegistry';
import { GroupTitle } from './GroupTitle';
import type { BuilderGroup } from './listItems';
import { PillBar } from './PillBar';

interface CardGroupPillsProps {
  groupId: string;
  cards: readonly BuilderCard[];
  selectedCardId: string;
  eventId: string;
}

/** The pills of a group that the content service has laid out. */
function CardGroupPills({ groupId, cards, selectedCardId, eventId }: CardGroupPillsProps) {
  const dispatch = useStoreDispatch();
  function select(cardId: string) {
    // An id that isn't among the cards leaves type and title undefined; the choice is dispatched
    // all the same.
    const { type, title } = cards.find(({ id }) => id === cardId) ?? {};
    dispatch(obpActions.setSelectedCardGroupPillV2({ eventId, groupId, pillId: cardId }));
    const filter = { filterName: 'market', filterType: 'pills', filterValue: title, cardType: type } as const;
    dispatch(logFilterAppliedThunk(filter));
  }
  return <PillBar pills={cards} selectedId={selectedCardId} onSelect={select} />;
}

interface CardGroupProps {
  group: BuilderGroup;
  cards: readonly BuilderCard[];
  eventId: string;
  meta?: ExperienceMeta;
}

/** Several cards in one place: a pill for each, and the chosen one below. */
export function CardGroup({ group, cards, eventId, meta }: CardGroupProps) {
  const selectedPill = useStateSelector(
    (state) => getEventStatus(state, eventId)?.kelvora.cardGroups[group.id]?.selectedPill,
  );
  // The first card stands in when nothing has been chosen yet, or when the stored id is no longer
  // among the cards.
  const card = cards.find(({ id }) => id === selectedPill) ?? cards[0];
  // Happens just for an empty group, since the first card would otherwise have been taken.
  if (!card) return null;
  // An unknown type leaves this undefined. The error then takes the card's place while the pills
  // stay, so another card can still be chosen.
  const Card = AVAILABLE_CHAPI_CARDS[card.type ?? ''];
  return (
    <CardContainer paddingX={0}>
      <GroupTitle group={group} card={card} />
      <CardGroupPills groupId={group.id} cards={cards} selectedCardId={card.id} eventId={eventId} />
      <Column width="100%">
        {Card ? (
          <Card key={card.id} card={card} eventId={eventId} meta={meta} renderType="cardGroup" />
        ) : (
          <CardFullError />
        )}
      </Column>
    </CardContainer>
  );
}
