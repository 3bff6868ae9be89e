import type { ReactNode } from 'react';
import { isNative } from '#/config/platform/platformChecks';
import { ProgressBarVariants } from '../../sportsbook/constants/ProgressBarVariants';
import { Box, type BoxProps } from '../../sportsbook/layout/Box';
import { Column } from '../../sportsbook/layout/Column';
import type { BackgroundColor, TextColor } from '../../sportsbook/styles/styleProps';
import { Text } from '../../sportsbook/text/Text';

interface ProgressBarHandicapProps {
  handicap: number | string;
  textColor?: TextColor;
}

/** The line of a bet, below the place where its bar begins. */
function ProgressBarHandicap({ handicap, textColor = 'subCopy' }: ProgressBarHandicapProps) {
  return (
    <Text absolute left={0} marginTop={isNative ? 'smaller' : 0} fontSize="tinycopy" color={textColor}>
      {handicap}
    </Text>
  );
}

export const BAR_HEIGHT = 4;
/** Of the counter below the bar that it sits on. */
const COUNTER_OVERHANG = 8;
/** Of the handicap below the bar. */
const LABEL_HEIGHT = 16;

/** Beyond the line an over has won and an under has lost. Nothing has happened yet before the game. */
export const fillColors: Record<ProgressBarVariants, BackgroundColor> = {
  [ProgressBarVariants.isProgressPreGame]: 'inactiveBase',
  [ProgressBarVariants.isProgressDefault]: 'radioChecked',
  [ProgressBarVariants.isEndzonePreGame]: 'inactiveBase',
  [ProgressBarVariants.isEndzoneOver]: 'success',
  [ProgressBarVariants.isEndzoneUnder]: 'error',
  [ProgressBarVariants.isEndzoneDefault]: 'radioChecked',
};

interface BarFrameProps extends BoxProps {
  handicap?: number | string;
  children: ReactNode;
}

/** The room of a bar with its track; the fill is the child. */
export function BarFrame({ handicap, children, ...props }: BarFrameProps) {
  const hasHandicap = handicap !== undefined;
  return (
    <Column width="100%" minHeight={hasHandicap ? BAR_HEIGHT + COUNTER_OVERHANG + LABEL_HEIGHT : BAR_HEIGHT} {...props}>
      <Box width="100%" height={BAR_HEIGHT} borderRadius={BAR_HEIGHT} backgroundColor="switchOff">
        {children}
      </Box>
      {hasHandicap && (
        <Box marginTop={COUNTER_OVERHANG}>
          <ProgressBarHandicap handicap={handicap} />
        </Box>
      )}
    </Column>
  );
}
