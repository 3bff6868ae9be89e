import { Button } from '#/design-system/sportsbook/buttons/Button';
import { dollarFormatter } from '#/store/maths/money';
import { BUTTON_HEIGHT } from './cardHeights';

interface AddToBetslipButtonProps {
  addToBetslipInteraction(): void;
  /** Of the example stake. */
  toWin?: number;
  /** Of the whole bet, as the customer reads them. */
  odds?: string;
  text?: string;
  /** The bet is on the betslip: a press takes it off. */
  isAdded?: boolean;
  disabled?: boolean;
}

/** Puts a whole ready-made bet on the betslip, and says what it would win. */
export function AddToBetslipButton({
  addToBetslipInteraction,
  toWin,
  odds,
  text = QVLocalisedString('bettingOpportunity.addToBetslip.title'),
  isAdded = false,
  disabled,
}: AddToBetslipButtonProps) {
  const winAmount = toWin === undefined ? undefined : dollarFormatter(toWin);
  const title = isAdded ? QVLocalisedString('bettingOpportunity.addToBetslip.titleWhenAdded') : text;
  function describe() {
    if (isAdded || !winAmount) return title;
    return odds
      ? QVLocalisedString('bettingOpportunity.addToBetslip.accessibilityLabelOdds', { price: odds, winAmount })
      : QVLocalisedString('bettingOpportunity.addToBetslip.accessibilityLabel', { winAmount });
  }
  return (
    <Button
      type={isAdded ? 'secondary' : 'primary'}
      fill
      containerFill
      height={BUTTON_HEIGHT}
      marginLeft={0}
      marginRight={0}
      marginTop={0}
      marginBottom={0}
      paddingX="smaller"
      paddingY={0}
      text={odds ? `${title} ${odds}` : title}
      subText={winAmount && QVLocalisedString('bettingOpportunity.addToBetslip.subtitle', { winAmount })}
      accessibilityLabel={describe()}
      accessibilityState={{ selected: isAdded }}
      disabled={disabled}
      onInteraction={addToBetslipInteraction}
    />
  );
}
