import { isNative } from '#/config/platform/platformChecks';
import type { TextColor } from '../../sportsbook/styles/styleProps';
import { Text } from '../../sportsbook/text/Text';

interface ProgressBarHandicapProps {
  handicap: number | string;
  textColor?: TextColor;
}

/** The line of a bet, below the place where its bar begins. */
export function ProgressBarHandicap({ handicap, textColor = 'subCopy' }: ProgressBarHandicapProps) {
  return (
    <Text absolute left={0} marginTop={isNative ? 'smaller' : 0} fontSize="tinycopy" color={textColor}>
      {handicap}
    </Text>
  );
}
