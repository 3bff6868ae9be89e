import { roomForText } from '#/config/theme/textScale';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import {
  FOOTER_BUTTON_SIZE,
  REWARD_CARD_EDGE,
  REWARD_CARD_HEADER_HEIGHT,
  REWARD_CARD_HEIGHT,
  REWARD_CARD_WIDTH,
} from './rewardCardSizes';

/**
 * Sizes are in layout units before text scaling, which Bar applies to the height alone.
 */
interface BarProps {
  width: number;
  height: number;
  borderRadius?: number;
}

/**
 * The height goes through roomForText as the real rows do, while the width stays as given. Corners
 * are slightly rounded unless a radius is passed, as with the round icon, where 20 is half of the
 * width of 40.
 */
const Bar = ({ width, height, borderRadius = 2 }: BarProps) => (
  <Box width={width} height={roomForText(height)} borderRadius={borderRadius} backgroundColor="generositySubtle" />
);

/** The place of a reward card that is on its way. */
export const RewardsCardSkeleton = () => (
  <SkeletonAnimatableView>
    <Column
      width={REWARD_CARD_WIDTH}
      height={REWARD_CARD_HEIGHT}
      padding={REWARD_CARD_EDGE}
      paddingTop={REWARD_CARD_HEADER_HEIGHT}
      borderWidth={1}
      borderColor="generosityCore"
      borderRadius="bottomSheet"
      backgroundColor="generositySubtle"
    >
      <Column fill padding="small" gap="small" borderRadius="bottomSheetInner" backgroundColor="plain">
        <Row
          contentDistribution="space-between"
          paddingBottom="siblingSpace"
          borderBottomWidth={1}
          borderColor="generositySubtle"
        >
          <Column gap="smaller">
            <Bar width={77} height={26} />
            <Bar width={93} height={20} />
            <Bar width={109} height={15} />
          </Column>
          <Bar width={40} height={40} borderRadius={20} />
        </Row>
        <Column fill gap="smaller">
          {[109, 128, 109, 128, 166].map((width, row) => (
            <Bar key={row} width={width} height={18} />
          ))}
        </Column>
        <Row contentDistribution="space-between">
          <Bar width={168} height={FOOTER_BUTTON_SIZE} borderRadius={4} />
          <Box width={48} height={FOOTER_BUTTON_SIZE} borderRadius={4} borderWidth={1} borderColor="generositySubtle" />
        </Row>
      </Column>
    </Column>
  </SkeletonAnimatableView>
);
