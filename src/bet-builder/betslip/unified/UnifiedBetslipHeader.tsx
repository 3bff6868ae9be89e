/*
 * Puts the betslip's figures into words for the shared `BetslipHeader` of the frame, which takes
 * finished texts. It draws nothing of its own and keeps no state.
 */
import { BetslipHeader } from '#/betslip/frame/BetslipHeader';
import LocalisedString from '#/config/copy/LocalisedString';

export interface UnifiedBetslipHeaderProps {
  selectedLegsCount: number;
  title: string;
  /** Money as text. */
  balance?: string;
  /** Names the betslip for screen readers. */
  experienceName: string;
  /**
   * Left out, `goBack` is undefined too, and the texts for the button aren't looked up.
   */
  onGoBack?: () => void;
}

/**
 * The count is used twice, as the number shown and to choose between the singular and plural
 * wording. A balance that is empty or undefined is passed on as it is, without the words around
 * it.
 */
export const UnifiedBetslipHeader = ({
  selectedLegsCount: count,
  title,
  balance,
  experienceName,
  onGoBack,
}: UnifiedBetslipHeaderProps) => (
  <BetslipHeader
    selectedLegsCount={count}
    title={title}
    spokenTitle={LocalisedString(
      {
        quantity: count,
        one: 'betslip.betslipHeader.selectionsAccessibilityLabelNamedBetslip.one',
        other: 'betslip.betslipHeader.selectionsAccessibilityLabelNamedBetslip.other',
      },
      { count, betslipName: experienceName },
    )}
    titleHint={LocalisedString('betslip.betslipHeader.accessibilityLabel.openHint')}
    balance={balance && LocalisedString('betslip.betslipHeader.balance', { balance })}
    goBack={
      onGoBack && {
        text: LocalisedString('betslip.betslipHeader.close'),
        label: LocalisedString('betslip.betslipHeader.accessibilityLabel.close'),
        hint: LocalisedString('betslip.betslipHeader.accessibilityLabel.closeHint'),
        onPress: onGoBack,
      }
    }
  />
);
