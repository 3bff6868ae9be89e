import { useSelectedLook } from '#/markets/selections/useSelectedLook';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { ChoicePrice } from '../../model/obpState';
import { ChoiceBox } from './ChoiceBox';
import { type ChoiceState, getDisplayOddsOf } from './choiceState';
import { addChoiceToBetslipThunk } from './selectChoice';

interface ChoiceSelectionProps extends ChoiceState {
  choice?: Choice;
  odds?: ChoicePrice;
  description?: string;
  cardId: string;
  opposingChoiceIds?: readonly string[];
  isCompact?: boolean;
  accessibilityLabel: string;
  /** Of the request that the card makes when its options change. */
  isCardOptionsErrored?: boolean;
  isCardOptionsLoading?: boolean;
}

/** A choice of a card that the content service has laid out. */
export function ChoiceSelection(props: ChoiceSelectionProps) {
  const { choice, odds, cardId, opposingChoiceIds, isDisabled, showPadlock } = props;
  const { isCardOptionsErrored, isCardOptionsLoading, description, isCompact, accessibilityLabel } = props;
  const dispatch = useStoreDispatch();
  const [isSelected, show] = useSelectedLook(props.isSelected);
  function press() {
    show(!isSelected);
    const removeLocalSelected = () => show(false);
    const displayOdds = getDisplayOddsOf(odds);
    dispatch(
      addChoiceToBetslipThunk({
        choice,
        displayOdds,
        isDisabled,
        isSelected,
        cardId,
        opposingChoiceIds,
        removeLocalSelected,
      }),
    );
  }
  return (
    <ChoiceBox
      {...{ description, isDisabled, showPadlock, isCompact, accessibilityLabel }}
      choiceId={choice?.id}
      price={odds}
      isSelected={isSelected && !isDisabled}
      isLoading={isCardOptionsLoading || (choice !== undefined && !odds && !isCardOptionsErrored)}
      isErrored={isCardOptionsErrored}
      onPress={press}
    />
  );
}
