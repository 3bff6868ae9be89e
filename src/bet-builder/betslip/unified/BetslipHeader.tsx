/*
 * Draws the bar on top of a betslip: the count of selections, the title with the balance below it,
 * and a button to leave. Balance and button are optional and take no room when absent. Screen
 * readers get a sentence with the count and the betslip's name in place of the visible title.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { BodyText, Flex, HeaderText, Touchable } from '#/design-system/talvora';
import { BetCountDot } from '#/betslip/fastBet/header/BetCountDot';

const HEADER_HEIGHT = 54;

export interface BetslipHeaderProps {
  selectedLegsCount: number;
  /**
   * Kept to one line; a longer one is cut off.
   */
  title: string;
  /** Money as text. */
  balance?: string;
  /** Names the betslip for screen readers. */
  experienceName: string;
  /**
   * Without it there is no close button.
   */
  onGoBack?: () => void;
}

/** How many selections there are on which betslip, and the way out of it. */
export function BetslipHeader({ selectedLegsCount, title, balance, experienceName, onGoBack }: BetslipHeaderProps) {
  // `quantity` picks the wording and `count` fills in the number: 1 takes the `.one` text, 3 the
  // `.other` one.
  const label = LocalisedString(
    {
      quantity: selectedLegsCount,
      one: 'betslip.betslipHeader.selectionsAccessibilityLabelNamedBetslip.one',
      other: 'betslip.betslipHeader.selectionsAccessibilityLabelNamedBetslip.other',
    },
    { count: selectedLegsCount, betslipName: experienceName },
  );
  // The height is fixed, so the bar stays as tall with a balance as without. An empty balance
  // counts as none.
  return (
    <Flex height={HEADER_HEIGHT} align="center" gap="space2" px="space4" bg="backgroundSurface">
      <BetCountDot count={selectedLegsCount} />
      <Flex direction="column" flex={1}>
        <HeaderText
          size="sm"
          numberOfLines={1}
          accessibilityRole="header"
          accessibilityLabel={label}
          accessibilityHint={LocalisedString('betslip.betslipHeader.accessibilityLabel.openHint')}
        >
          {title}
        </HeaderText>
        {balance ? (
          <BodyText size="sm" color="contentSubtle">
            {LocalisedString('betslip.betslipHeader.balance', { balance })}
          </BodyText>
        ) : null}
      </Flex>
      {onGoBack && (
        <Touchable
          minHeight={44}
          justifyContent="center"
          accessibilityRole="button"
          accessibilityLabel={LocalisedString('betslip.betslipHeader.accessibilityLabel.close')}
          accessibilityHint={LocalisedString('betslip.betslipHeader.accessibilityLabel.closeHint')}
          onPress={onGoBack}
        >
          <BodyText color="linkDefaultBase">{LocalisedString('betslip.betslipHeader.close')}</BodyText>
        </Touchable>
      )}
    </Flex>
  );
}
