import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { dollarFormatter } from '#/store/maths/money';
import { INPUT_HEIGHT } from './CurrencyInput';

interface ToWinLabelProps {
  /** In dollars; absent until there is something to win. */
  value?: number;
  /** Before a boost. */
  previousValue?: number;
  accessibilityLabel: string;
  icon?: ReactNode;
  backgroundColor?: BackgroundColor;
  height?: number;
}

/** What a bet wins, beside the field of its wager, where the customer can't write it. */
export const ToWinLabel = ({
  value,
  previousValue,
  accessibilityLabel,
  icon,
  backgroundColor = 'cardHighlight',
  height = INPUT_HEIGHT,
}: ToWinLabelProps) => (
  <Row
    fill
    accessible
    accessibilityRole="text"
    accessibilityLabel={accessibilityLabel}
    minHeight={height}
    alignChildren="center"
    paddingX="base"
    gap="smaller"
    borderRadius="default"
    borderWidth={1}
    borderColor="default"
    backgroundColor={backgroundColor}
  >
    <Column fill>
      <Row gap="smaller" marginBottom={4}>
        <Text fontSize="subtitle" fontVariation="condensed">
          {QVLocalisedString('betSlipContainer.straightBet.toWin')}
        </Text>
        {previousValue ? (
          <Text fontSize="subtitle" fontVariation="condensed" textDecorationLine="line-through" numberOfLines={1}>
            {dollarFormatter(previousValue)}
          </Text>
        ) : null}
      </Row>
      <Text fontSize="subheading" fontVariation="bold" lineHeight={18} numberOfLines={1}>
        {value === undefined ? '$' : dollarFormatter(value)}
      </Text>
    </Column>
    {icon}
  </Row>
);
