import { ToWinLabel } from '#/betslip/wager/ToWinLabel';
import { getNumberFromText } from '#/store/maths/amountText';
import { formattedStringRoundingUp } from '#/store/maths/money';
import type { EntryField } from '../../model/decisions/entryValue';
import { AmountField, type AmountFieldProps } from './AmountField';
import { RewardInField } from './RewardInField';

interface ToWinFieldProps extends AmountFieldProps {
  entry: EntryField | undefined;
  isBoosted: boolean;
  onChangeText(text: string): void;
}

/** What a bet wins. The customer may begin here, and the wager follows; a boost works from the wager only. */
export function ToWinField({ entry, isBoosted, onChangeText, ...field }: ToWinFieldProps) {
  const label = QVLocalisedString('betSlipContainer.betInputs.toWin');
  if (!isBoosted) {
    return (
      <AmountField
        {...field}
        label={label}
        entry={entry}
        // A wager of whole cents may win a little more than was asked for.
        textAtRest={entry?.decimal === undefined ? undefined : formattedStringRoundingUp(entry.decimal)}
        onChangeText={onChangeText}
        testID="obp-to-win-input"
      />
    );
  }
  return (
    <ToWinLabel
      value={entry?.decimal}
      previousValue={getNumberFromText(entry?.originalPrice)}
      accessibilityLabel={[field.betName, label, entry?.formattedValue].filter(Boolean).join(', ')}
      icon={entry?.formattedValue ? <RewardInField type="PROFIT_BOOST" /> : undefined}
      backgroundColor={entry?.formattedValue ? 'boostBuilderInfoPanelBackground' : 'content'}
    />
  );
}
