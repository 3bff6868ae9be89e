import { Button } from '#/design-system/sportsbook/buttons/Button';
import { dollarFormatter } from '#/store/maths/money';
import { BUTTON_HEIGHT } from './cardHeights';

interface AddToBetslipButtonProps {
  addToBetslipInteraction(): void;
  /** Of the example stake. */
  toWin?: number;
  text?: string;
  disabled?: boolean;
}

/** Puts a whole ready-made bet on the betslip, and says what it would win. */
export function AddToBetslipButton({
  addToBetslipInteraction,
  toWin,
  text = QVLocalisedString('bettingOpportunity.addToBetslip.title'),
  disabled,
}: AddToBetslipButtonProps) {
  const winnings = toWin === undefined ? undefined : { winAmount: dollarFormatter(toWin) };
  return (
    <Button
      type="primary"
      fill
      containerFill
      height={BUTTON_HEIGHT}
      marginLeft={0}
      marginRight={0}
      marginTop={0}
      marginBottom={0}
      paddingY={0}
      fontVariation="bold"
      text={text}
      subText={winnings && QVLocalisedString('bettingOpportunity.addToBetslip.subtitle', winnings)}
      accessibilityLabel={
        winnings ? QVLocalisedString('bettingOpportunity.addToBetslip.accessibilityLabel', winnings) : text
      }
      disabled={disabled}
      onInteraction={addToBetslipInteraction}
    />
  );
}
