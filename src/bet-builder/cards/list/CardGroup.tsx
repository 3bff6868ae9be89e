import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventStatus } from '../../model/selectors/eventSelectors';
import { CardContainer } from '../frame/CardContainer';
import { CardFullError } from '../frame/CardFullError';
import { AVAILABLE_CHAPI_CARDS } from './cardRegistry';
import { CardGroupPills } from './CardGroupPills';
import { GroupTitle } from './GroupTitle';
import type { BuilderGroup } from './listItems';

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
  const card = cards.find(({ id }) => id === selectedPill) ?? cards[0];
  if (!card) return null;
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
