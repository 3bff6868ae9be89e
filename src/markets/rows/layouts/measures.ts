import { DEFAULT_ROW_HEIGHT, MARKET_FOOTER_HEIGHT } from '../../model/layout/layoutKinds';
import { REWARD_ANNOTATION_HEIGHT } from '../parts/RewardAnnotation';

export const ROW_HEIGHT = DEFAULT_ROW_HEIGHT;
/** Above, below and between lines. */
export const ROW_SPACING = 8;

/** What stands between a line's edge and its prices, with the space beside it. */
export const PICTURE_WIDTH = 48;
export const COUNT_WIDTH = 33;

/** Lines below each other, with their space. */
export const heightOfLines = (count: number) => ROW_SPACING + count * (ROW_HEIGHT + ROW_SPACING);

export const heightOfFooter = (hasDate: boolean, hasReward: boolean) =>
  (hasDate ? MARKET_FOOTER_HEIGHT : 0) + (hasReward ? REWARD_ANNOTATION_HEIGHT : 0);

/** Never more than there are. */
export const getNumberOfSelectionsOrRows = ({
  isShowingAll,
  maxSelections,
  runnersLength,
}: {
  isShowingAll: boolean;
  maxSelections: number;
  runnersLength: number;
}) => (isShowingAll ? runnersLength : Math.min(maxSelections, runnersLength));
