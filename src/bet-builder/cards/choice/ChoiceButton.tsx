import { useSelectedLook } from '#/markets/selections/useSelectedLook';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getChoiceById, getChoicePrice, getUnplacedChoices } from '../../model/selectors/betslipSelectors';
import { getSpokenOdds } from '../../odds/getOddsDisplay';
import { ChoiceBox } from './ChoiceBox';
import { getChoiceSelectionState, getDisplayOddsOf } from './choiceState';
import type { ChoicePress } from './pressChoice';

export interface ChoiceButtonProps {
  /** Absent while there is nothing to bet on. */
  choiceId: string | undefined;
  description?: string;
  isCompact?: boolean;
  getAccessibilityLabel(odds: string): string;
  accessibilityHint?: string;
  /** Of the request that the card makes when its options change. */
  isCardOptionsErrored?: boolean;
  isCardOptionsLoading?: boolean;
  errorsWithPadlock?: readonly string[];
  onPress(press: ChoicePress): void;
}

/** Each button reads its own choice and price: a push of many draws only those that have moved. */
export function ChoiceButton(props: ChoiceButtonProps) {
  const { choiceId = '', isCompact, getAccessibilityLabel, errorsWithPadlock, onPress } = props;
  const { isCardOptionsErrored, isCardOptionsLoading } = props;
  const choice = useStateSelector((state) => getChoiceById(state, choiceId));
  const price = useStateSelector((state) => getChoicePrice(state, choiceId));
  const isOnBetslip = useStateSelector((state) => getUnplacedChoices(state).includes(choiceId));
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  const state = getChoiceSelectionState(
    choice,
    price,
    isOnBetslip,
    isCardOptionsErrored,
    isCardOptionsLoading,
    errorsWithPadlock,
  );
  const { isDisabled, showPadlock } = state;
  const [isSelected, show] = useSelectedLook(state.isSelected);
  const isLoading = isCardOptionsLoading || (choice !== undefined && !price && !isCardOptionsErrored);

  function press() {
    show(!isSelected);
    const displayOdds = getDisplayOddsOf(price);
    onPress({ choice, displayOdds, isDisabled, isSelected, removeLocalSelected: () => show(false) });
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
      accessibilityLabel={getAccessibilityLabel(getSpokenOdds(showPadlock ? undefined : price, displayType))}
      accessibilityHint={props.accessibilityHint}
      onPress={press}
    />
  );
}
