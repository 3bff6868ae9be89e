/*
 * Draws the winnings of a bet as text in a box that matches the field beside it. Both amounts come
 * in as numbers and are formatted here; the sizes of the title line and of the amount then follow
 * from their length, the window width and the icon. It keeps no state.
 */
import type { ReactNode } from 'react';
import { labelCase } from '#/config/theme/labelCase';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BackgroundColor, BorderColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { dollarFormatter } from '#/store/maths/money';
import { INPUT_HEIGHT } from './CurrencyInput';
import { amountSteps, sizeThatFits, titleSteps } from './sizeThatFits';

interface ToWinLabelProps {
  /** In dollars; absent until there is something to win. */
  value?: number;
  /** Before a boost. */
  previousValue?: number;
  /**
   * Stands for the whole box when it is read out, so the caller has to put the amount into it.
   */
  accessibilityLabel: string;
  icon?: ReactNode;
  backgroundColor?: BackgroundColor;
  color?: TextColor;
  borderColor?: BorderColor;
  /**
   * Taken as the least height: the box can grow with its content.
   */
  height?: number;
}

/** What a bet wins, beside the field of its wager, where the customer can't write it. */
export function ToWinLabel({
  value,
  previousValue,
  accessibilityLabel,
  icon,
  backgroundColor = 'accent',
  color = 'copy',
  borderColor = 'default',
  height = INPUT_HEIGHT,
}: ToWinLabelProps) {
  const { width } = useDisplayDimensions();
  const hasIcon = Boolean(icon);
  const title = QVLocalisedString('betSlipContainer.straightBet.toWin');
  // Zero counts as no previous amount here, so neither the struck-through text nor the colon after
  // the title appears.
  const previousAmount = previousValue ? dollarFormatter(previousValue) : '';
  // Here zero is an amount: 0 shows $0.00, and only undefined leaves the bare dollar sign.
  const amount = value === undefined ? '$' : dollarFormatter(value);
  // Title and previous amount share a line, so they are measured together and get the same size.
  // With a title of 6 characters, an icon, a text scale of 1 and a width of 320, "$12.50" makes 6
  // + 1 + 6 + 2 = 15, which just fits the larger size; "$112.50" makes 16 and gets the smaller
  // one.
  const titleSize = sizeThatFits(`${title} ${previousAmount}`, titleSteps, width, hasIcon);
  return (
    <Row
      fill
      accessible
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
      minHeight={height}
      borderRadius="default"
      borderWidth={1}
      borderColor={borderColor}
      backgroundColor={backgroundColor}
    >
      <Row fill alignChildren="center" paddingLeft="small" paddingRight="siblingSpace" gap="smaller">
        <Column fill>
          <Row gap="smaller" marginBottom={4}>
            <Text fontSize={titleSize} fontVariation="condensed" textTransform={labelCase} color={color}>
              {previousAmount === '' ? title : `${title}:`}
            </Text>
            {previousAmount !== '' && (
              <Text
                fontSize={titleSize}
                fontVariation="condensed"
                color={color}
                textDecorationLine="line-through"
                numberOfLines={1}
              >
                {previousAmount}
              </Text>
            )}
          </Row>
          <Text
            fontSize={sizeThatFits(amount, amountSteps, width, hasIcon)}
            lineHeight={18}
            color={color}
            numberOfLines={1}
          >
            {amount}
          </Text>
        </Column>
        {icon}
      </Row>
    </Row>
  );
}
