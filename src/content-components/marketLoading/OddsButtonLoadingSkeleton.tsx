import { Box } from '#/design-system/talvora';
import { LoadingSkeleton } from '../loading/LoadingSkeleton';
import { ODDS_BUTTON_DEFAULT_HEIGHT } from '../oddsButton/oddsButtonSizes';

export const OddsButtonLoadingSkeleton = ({ buttonWidth }: { buttonWidth: number }) => (
  <Box testID="oddsButtonSkeleton">
    <LoadingSkeleton width={buttonWidth} height={ODDS_BUTTON_DEFAULT_HEIGHT} />
  </Box>
);
