import { Box } from '#/design-system/sportsbook/layout/Box';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { SGPMultiTag } from './SGPMultiTag';

interface SGPMultiBetIconProps {
  /** "SGP" and "sgmMultiples" have a logo. */
  betType?: string;
  testIDPrefix?: string;
}

/** Marks a parlay within one game, or one of several such parlays; nothing for other bets. */
export function SGPMultiBetIcon({ betType, testIDPrefix = '' }: SGPMultiBetIconProps) {
  if (betType === 'SGP') {
    return (
      <Box testID={`${testIDPrefix}-sgp-icon`}>
        <SGPTag isBet />
      </Box>
    );
  }
  return betType === 'sgmMultiples' ? (
    <Box testID={`${testIDPrefix}-sgp-plus-icon`}>
      <SGPMultiTag />
    </Box>
  ) : null;
}
