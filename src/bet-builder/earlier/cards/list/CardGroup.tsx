/*
 * Shows a group of cards as one container with a title, a bar of pills and the card that is
 * selected. The selection is kept in the store by group id, not in the component. Pressing a pill
 * dispatches a thunk with the experience and the quoting function, and the changed selection then
 * brings up another card. The group's id is handed down to the card, where it becomes part of the
 * card's key.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { GraphCard, GraphCardGroup } from '#/services/betBuilder/graphExperience';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { CardContainer } from '../../../cards/frame/CardContainer';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { Title } from '../../../cards/frame/Title';
import { getCardGroupTitleAccessibilityLabel } from '../../../cards/list/groupTitles';
import { PillBar } from '../../../cards/list/PillBar';
import { getCardGroupSelectedPill } from '../../../model/selectors/cardSelectors';
import { handleSelectPillThunk } from '../../choices/requestChoices';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { useQuoteBatchedChoices } from '../../useQuoteBatchedChoices';
import { AVAILABLE_GROUP_CARDS } from './cardRegistry';

interface CardGroupPillsProps {
  /**
   * The group's cards themselves; their ids serve as pill ids.
   */
  pills: readonly GraphCard[];
  /** A card's id. */
  selectedPill: string;
  cardGroupId: string;
}

/** The pills of a group whose choices the app itself puts together. */
function CardGroupPills({ pills, selectedPill, cardGroupId }: CardGroupPillsProps) {
  const dispatch = useStoreDispatch();
  const { experience, experienceKey, storeKey } = useExperienceContext();
  // The thunk can't call hooks, so the function for quoting is taken here and passed along.
  const { quoteChoices } = useQuoteBatchedChoices();
  return (
    <PillBar
      pills={pills}
      selectedId={selectedPill}
      onSelect={(pillId) => {
        // The two keys come from the context, so a press applies to the game around this group.
        const pill = { cardGroupId, pillId, experienceKey, storeKey };
        dispatch(handleSelectPillThunk({ ...pill, experience, quoteChoices }));
      }}
    />
  );
}

/** Several cards in one place: a pill for each, and the chosen one below. */
export function CardGroup({ cardGroup: { id, title, cards = [] } }: { cardGroup: GraphCardGroup }) {
  // Looked up by group id, so groups on the same page keep separate selections.
  const selectedPill = useStateSelector((state) => getCardGroupSelectedPill(state, id));
  // The selected id has to belong to a card of this group. With no selection yet, or an id that
  // isn't in the list, the whole group is left out, title and pills included.
  const card = cards.find((one) => one.id === selectedPill);
  if (!card) return null;
  // Undefined for a type that has no view in groups. Only the space below the pills then shows an
  // error, so another pill can still be chosen.
  const Card = AVAILABLE_GROUP_CARDS[card.type];
  // The key on the card makes React mount it anew when the pill changes, even between two cards of
  // the same type, so local state such as an open line editor isn't carried over.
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
