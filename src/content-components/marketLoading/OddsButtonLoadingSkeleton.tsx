/*
 * Holds the place of one odds button: the height is the button's default, the width the caller's.
 */
import { LoadingSkeleton } from '../loading/LoadingSkeleton';
import { ODDS_BUTTON_DEFAULT_HEIGHT } from '../oddsButton/oddsButtonSizes';

export const OddsButtonLoadingSkeleton = ({ buttonWidth }: { buttonWidth: number }) => (
  <LoadingSkeleton testID="oddsButtonSkeleton" width={buttonWidth} height={ODDS_BUTTON_DEFAULT_HEIGHT} />
);
