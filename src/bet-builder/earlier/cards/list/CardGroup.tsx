import { Column } from '#/design-system/sportsbook/layout/Column';
import type { GraphCardGroup } from '#/services/betBuilder/graphExperience';
import { useStateSelector } from '#/store/useStateSelector';
import { CardContainer } from '../../../cards/frame/CardContainer';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { Title } from '../../../cards/frame/Title';
import { getCardGroupTitleAccessibilityLabel } from '../../../cards/list/groupTitles';
import { getCardGroupSelectedPill } from '../../../model/selectors/cardSelectors';
import { CardGroupPills } from './CardGroupPills';
import { AVAILABLE_GROUP_CARDS } from './cardRegistry';

/** Several cards in one place: a pill for each, and the chosen one below. */
export function CardGroup({ cardGroup: { id, title, cards = [] } }: { cardGroup: GraphCardGroup }) {
  const selectedPill = useStateSelector((state) => getCardGroupSelectedPill(state, id));
  const card = cards.find((one) => one.id === selectedPill);
  if (!card) return null;
  const Card = AVAILABLE_GROUP_CARDS[card.type];
  return (
    <CardContainer paddingX={0}>
      <Title title={title} accessibilityLabel={getCardGroupTitleAccessibilityLabel(title, card.title)} />
      <CardGroupPills pills={cards} selectedPill={card.id} cardGroupId={id} />
      <Column width="100%">
        {Card ? <Card key={card.id} card={card} cardGroupId={id} renderType="cardGroup" /> : <CardFullError />}
      </Column>
    </CardContainer>
  );
}
