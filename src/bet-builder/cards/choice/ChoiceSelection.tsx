import { useSelectedLook } from '#/markets/selections/useSelectedLook';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getChoiceById, getChoicePrice, getSelectedChoicesForExperience } from '../../model/selectors/betslipSelectors';
import { getSpokenOdds } from '../../odds/getOddsDisplay';
import { ChoiceBox } from './ChoiceBox';
import { getChoiceSelectionState, getDisplayOddsOf } from './choiceState';
import { addChoiceToBetslipThunk } from './selectChoice';

export interface ChoiceSelectionProps {
  /** Absent while there is nothing to bet on. */
  choiceId: string | undefined;
  cardId: string;
  description?: string;
  /** What can't stand beside it: it takes their place. */
  opposingChoiceIds?: readonly string[];
  isCompact?: boolean;
  getAccessibilityLabel(odds: string): string;
  /** Of the request that the card makes when its options change. */
  isCardOptionsErrored?: boolean;
  isCardOptionsLoading?: boolean;
}

/**
 * A choice of a card that the content service has laid out. Each button reads its own price: a push of many draws only
 * those that have moved.
 */
export function ChoiceSelection(props: ChoiceSelectionProps) {
  const { choiceId = '', cardId, opposingChoiceIds, isCompact, getAccessibilityLabel } = props;
  const { isCardOptionsErrored, isCardOptionsLoading } = props;
  const dispatch = useStoreDispatch();
  const choice = useStateSelector((state) => getChoiceById(state, choiceId));
  const price = useStateSelector((state) => getChoicePrice(state, choiceId));
  const isOnBetslip = useStateSelector((state) => getSelectedChoicesForExperience(state).includes(choiceId));
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  const state = getChoiceSelectionState(choice, price, isOnBetslip, isCardOptionsErrored, isCardOptionsLoading);
  const { isDisabled, showPadlock } = state;
  const [isSelected, show] = useSelectedLook(state.isSelected);
  const isLoading = isCardOptionsLoading || (choice !== undefined && !price && !isCardOptionsErrored);

  function press() {
    show(!isSelected);
    dispatch(
      addChoiceToBetslipThunk({
        choice,
        displayOdds: getDisplayOddsOf(price),
        isDisabled,
        isSelected,
        cardId,
        opposingChoiceIds,
        removeLocalSelected: () => show(false),
      }),
    );
  }
  return (
    <ChoiceBox
      choiceId={choice?.id}
      // A compact button has no room for more than what it says in place of a price.
      description={isCompact && (isLoading || isDisabled) ? undefined : props.description}
      price={price}
      isDisabled={isDisabled}
      isSelected={isSelected && !isDisabled}
      showPadlock={showPadlock}
      isLoading={isLoading}
      isErrored={isCardOptionsErrored}
      isCompact={isCompact}
      accessibilityLabel={getAccessibilityLabel(getSpokenOdds(price, displayType))}
      onPress={press}
    />
  );
}
