import type { ReactNode } from 'react';
import { measures } from '#/config/theme/tokens/measures';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import LocalisedString from '#/config/copy/LocalisedString';
import { BodyText, Box, LabelText } from '#/design-system/talvora';
import { dollarFormatter } from '#/store/maths/money';
import { INPUT_HEIGHT } from './CurrencyInput';

interface ToWinLabelProps {
  /** In dollars; absent until there is something to win. */
  value?: number;
  /** Before a boost. */
  previousValue?: number;
  accessibilityLabel: string;
  icon?: ReactNode;
  colorOverride?: { backgroundColor?: ColorToken; labelColor?: ColorToken };
}

/** What a bet would win, beside the field of its wager. */
export function ToWinLabel({ value, previousValue, accessibilityLabel, icon, colorOverride = {} }: ToWinLabelProps) {
  const { backgroundColor = 'backgroundAccent', labelColor = 'contentDefault' } = colorOverride;
  return (
    <Box
      flex={1}
      minHeight={INPUT_HEIGHT}
      justifyContent="center"
      px="space3"
      bg={backgroundColor}
      borderRadius={4}
      accessible
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
    >
      <LabelText size="md" color={labelColor}>
        {LocalisedString('betslip.wagerAndToWin.toWin.label')}
        {previousValue ? (
          <>
            {':\u00A0'}
            <BodyText size="sm" strikethrough>
              {dollarFormatter(previousValue)}
            </BodyText>
          </>
        ) : null}
      </LabelText>
      <BodyText size="lg">{value === undefined ? '$' : dollarFormatter(value)}</BodyText>
      {icon ? (
        <Box position="absolute" top={0} bottom={0} right={measures.space.space2} justifyContent="center">
          {icon}
        </Box>
      ) : null}
    </Box>
  );
}
