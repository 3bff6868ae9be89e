/*
 * Shows the winnings of a bet as one read-only box, with the amount before the boost struck
 * through beside the title. It gets finished numbers as props and keeps no state. The whole row is
 * one element to a screen reader, so its label puts together the name, the title and the amount.
 */
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import { dollarFormatter } from '#/store/maths/money';
import { BET_INPUT_HEIGHT } from './betInputHeight';

interface RewardedToWinFieldProps {
  betName: string;
  /** In dollars. */
  value?: number;
  /** Without the boost. */
  before?: number;
  /**
   * Required, as it is drawn whether or not there is an amount.
   */
  icon: TokenIconName;
}

/** What a bet wins with its boost, in place of the field: a boost works from the wager only. */
export function RewardedToWinField({ betName, value, before, icon }: RewardedToWinFieldProps) {
  const title = QVLocalisedString('betSlipContainer.straightBet.toWin');
  // Zero and undefined both leave a bare dollar sign. The label below checks the value again and
  // drops the sign, so that nobody hears a "$" without a number; 12.5 is shown and read as $12.50.
  const amount = value ? dollarFormatter(value) : '$';
  return (
    <Row
      fill
      accessible
      accessibilityLabel={[betName, title, value ? amount : ''].filter(Boolean).join(', ')}
      height={BET_INPUT_HEIGHT}
      borderRadius="default"
      borderWidth={1}
      borderColor="default"
      backgroundColor={value ? 'boostBuilderInfoPanelBackground' : 'content'}
    >
      <Row fill alignChildren="center" paddingX="base" gap="smaller">
        <Column fill>
          <Row gap="smaller" marginBottom={4}>
            <Text fontSize="subtitle" fontVariation="condensed">
              {title}
            </Text>
            {before ? (
              <Text fontSize="subtitle" fontVariation="condensed" textDecorationLine="line-through" numberOfLines={1}>
                {dollarFormatter(before)}
              </Text>
            ) : null}
          </Row>
          <Text fontSize="subheading" fontVariation="bold" lineHeight={18} numberOfLines={1}>
            {amount}
          </Text>
        </Column>
        <TalvoraIcon iconName={icon} color="contentDefault" />
      </Row>
    </Row>
  );
}
