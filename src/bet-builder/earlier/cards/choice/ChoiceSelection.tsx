import type { GraphCard, GraphExperience } from '#/services/betBuilder/graphExperience';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { ChoiceButton, type ChoiceButtonProps } from '../../../cards/choice/ChoiceButton';
import { oddsErrorsWithPadlock } from '../../../cards/choice/choiceState';
import { pressChoice } from '../../../cards/choice/pressChoice';
import { getExperienceChoices } from '../../../model/selectors/cardSelectors';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { useMaxSelectionsContext } from '../../maxSelections/MaxSelectionsContext';

/** Of a card in a group, where the group stands. */
const getPositionForCard = (
  cardGroupId: string | undefined,
  displayOrder: number,
  { content }: Pick<GraphExperience, 'content'>,
): number | undefined =>
  cardGroupId ? content.cardGroups?.find(({ id }) => id === cardGroupId)?.displayOrder : displayOrder;

export interface ChoiceSelectionProps extends Pick<
  ChoiceButtonProps,
  'description' | 'isCompact' | 'getAccessibilityLabel' | 'accessibilityHint'
> {
  card: GraphCard;
  cardGroupId?: string;
  /** The card's, or that of its sub card. */
  cardKey: string;
  /** Among the card's choices, from 0; absent where none of them is meant. */
  index: number | undefined;
  /** One choice of the card takes the place of another. */
  shouldRemoveOpposingChoices?: boolean;
}

/** A choice that the app itself has put together. It waits while the card's options change. */
export function ChoiceSelection(props: ChoiceSelectionProps) {
  const { card, cardGroupId, cardKey, index, shouldRemoveOpposingChoices, ...button } = props;
  const dispatch = useStoreDispatch();
  const { experience, storeKey } = useExperienceContext();
  const { setIsMaxSelectionsModalVisible } = useMaxSelectionsContext();
  const ofCard = useStateSelector((state) => getExperienceChoices(state)[cardKey]);
  const choiceId = index === undefined ? undefined : ofCard?.choices[index];
  const others = shouldRemoveOpposingChoices ? ofCard?.choices : undefined;
  return (
    <ChoiceButton
      {...button}
      choiceId={choiceId}
      isCardOptionsLoading={!ofCard}
      isCardOptionsErrored={ofCard?.error}
      errorsWithPadlock={oddsErrorsWithPadlock}
      onPress={(press) =>
        dispatch(
          pressChoice(press, {
            storeKey,
            opposingChoiceIds: others?.flatMap((id) => (id && id !== choiceId ? id : [])),
            describeCard: () => ({
              position: getPositionForCard(cardGroupId, card.displayOrder, experience),
              cardType: card.type,
              selectedPill: cardGroupId ? card.title : undefined,
              inPlay: experience.inPlay,
            }),
            onRefused: () => setIsMaxSelectionsModalVisible(true),
          }),
        )
      }
    />
  );
}
