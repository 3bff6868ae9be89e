import { roomForText } from '#/config/theme/textScale';
import { Box } from '#/design-system/talvora';
import { RewardAnnotation, type RewardAnnotationRecord } from '#/markets/rows/parts/RewardAnnotation';

/** With its icon of 20 in the middle, the line below keeps a distance of `space3`. */
const HEIGHT = roomForText(44);

interface RewardAnnotationAddOnProps {
  reward: RewardAnnotationRecord;
  showHorizontalSeparator?: boolean;
}

/** Under a market of a page: the reward that can be used on it. */
export const RewardAnnotationAddOn = ({ reward, showHorizontalSeparator = true }: RewardAnnotationAddOnProps) => (
  <Box width="100%" bg="backgroundSurface" px="space4">
    <RewardAnnotation {...reward} height={HEIGHT} />
    {showHorizontalSeparator && (
      <Box
        width="100%"
        borderBottomWidth="borderWidthDefault"
        borderColor="borderSubtle"
        testID="reward-annotation-addon-horizontal-separator"
      />
    )}
  </Box>
);
