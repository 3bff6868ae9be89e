import { useStoreDispatch } from '#/store/useStoreDispatch';
import { ChoiceButton, type ChoiceButtonProps } from './ChoiceButton';
import { addChoiceToBetslipThunk } from './selectChoice';

export interface ChoiceSelectionProps extends Omit<ChoiceButtonProps, 'onPress' | 'errorsWithPadlock'> {
  cardId: string;
  /** What can't stand beside it: it takes their place. */
  opposingChoiceIds?: readonly string[];
}

/** A choice of a card that the content service has laid out. */
export function ChoiceSelection({ cardId, opposingChoiceIds, ...button }: ChoiceSelectionProps) {
  const dispatch = useStoreDispatch();
  return (
    <ChoiceButton
      {...button}
      onPress={(press) => dispatch(addChoiceToBetslipThunk({ ...press, cardId, opposingChoiceIds }))}
    />
  );
}
