/*
 * Draws grey bars in the layout of the balance block while the wallet is awaited. Bar gives a
 * plain shape, and Line sets one beside an invisible text so that the row gets the height of real
 * text. The skeleton shares its gradient and padding with the block that replaces it, so a change
 * of layout there has to be repeated here.
 */
import { Box, Column, LinearGradient, Row, SkeletonAnimatableView, Text } from '#/design-system/sportsbook';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { accountGradient } from './accountGradient';

interface BarProps {
  width: number;
  height: number;
  radius?: number;
}

/**
 * A radius of half the side makes a circle: 48 by 48 with 24 for a fund button, 32 by 32 with 16
 * for the avatar.
 */
const Bar = ({ width, height, radius = 2 }: BarProps) => (
  <Box width={width} height={height} borderRadius={radius} backgroundColor="skeletonHeader" />
);

interface LineProps extends BarProps {
  /**
   * Sets the height of the row through a zero-width space, which takes up a line but shows
   * nothing. It should be the size of the text that the bar stands for.
   */
  fontSize?: TextStyleProps['fontSize'];
  /** Of what stands below the text. */
  roomBelow?: number;
}

/** As high as the text that takes its place: what stands below the block doesn't move when the balances come. */
const Line = ({ fontSize, roomBelow, ...bar }: LineProps) => (
  <Row alignChildren="center" accessibilityHideChildren>
    <Bar {...bar} />
    <Text fontSize={fontSize} marginBottom={roomBelow}>
      {'\u200B'}
    </Text>
  </Row>
);

const FundButton = () => (
  <Column alignChildren="center" gap="siblingSpace" paddingBottom="smaller">
    <Bar width={48} height={48} radius={24} />
    <Line width={44} height={8} fontSize="smallcopy" />
  </Column>
);

/** The balance block before the balances are known. */
export function AccountBalanceSkeleton() {
  // The 44 of room below the amount matches the minimum height of the HeaderControl that comes to
  // stand there.
  return (
    <LinearGradient {...accountGradient} padding="base" testID="accountBalanceSkeleton">
      <SkeletonAnimatableView>
        <Column alignChildren="center" gap="base">
          <Row width="100%" contentDistribution="space-between">
            <Line width={98} height={8} fontSize="tinycopy" />
            <Line width={98} height={8} fontSize="tinycopy" />
          </Row>
          <Column alignChildren="center" gap="smaller">
            <Bar width={32} height={32} radius={16} />
            <Line width={44} height={8} fontSize="subtitle" />
          </Column>
          <Column alignChildren="center">
            <Line width={144} height={10} />
            <Line width={188} height={44} fontSize="largeModal" roomBelow={44} />
          </Column>
          <Row gap="largePlus">
            <FundButton />
            <FundButton />
          </Row>
        </Column>
      </SkeletonAnimatableView>
    </LinearGradient>
  );
}
