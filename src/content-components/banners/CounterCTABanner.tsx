/*
 * Stacks a faint icon pattern, a yellow corner and a row of title and count into one pressable
 * strip. The first two are placed absolutely, so the row alone decides how far the strip grows
 * beyond its minimum height. The variant decides where the corner sits, how it is turned and
 * whether the strip has round edges.
 */
import Svg, { Path } from 'react-native-svg';
import { Box, ButtonText, Flex, Icon, Touchable } from '#/design-system/talvora';
import { GenerosityRewards } from '#/design-system/talvora/icon/generosityIcons';
import { Indicator } from '../chips/Indicator';
import { CounterCTABannerVariant } from './counterCTABannerVariant';

/**
 * Also the side of the square corner and the left padding of the row, so the title starts where
 * the corner ends.
 */
const HEIGHT = 48;

/** A folded corner: at the bottom left, at the head of a section at the top left. */
const CounterCTABannerCorner = ({ variant }: { variant: CounterCTABannerVariant }) => (
  <Svg
    width={HEIGHT}
    height={HEIGHT}
    viewBox="0 0 48 48"
    style={{ transform: [{ rotate: variant === CounterCTABannerVariant.DEFAULT ? '0deg' : '90deg' }] }}
    aria-hidden
  >
    <Path d="M0 0v48h48z" fill="#FFDC2E" />
    <Path d="M0 32v16h16z" fill="#EAC300" />
  </Svg>
);

/**
 * These double as React keys, so no two may be equal.
 */
const turns = ['-12deg', '8deg', '-6deg'];

/** Fills the end of a dark banner. */
const RewardsPattern = () => (
  <Flex position="absolute" top={0} bottom={0} right="16%" align="center" gap="space3" aria-hidden>
    {turns.map((rotate) => (
      <Icon
        key={rotate}
        as={GenerosityRewards}
        size="xl"
        color="coreWhiteTint005"
        style={{ transform: [{ rotate }] }}
      />
    ))}
  </Flex>
);

interface CounterCTABannerProps {
  title: string;
  /** How many rewards wait; none shows no number. */
  count: number;
  variant?: CounterCTABannerVariant;
  /**
   * Called without the press event.
   */
  onInteraction: () => void;
  testID?: string;
}

/** Leads to the customer's rewards and tells how many there are. */
export function CounterCTABanner({
  title,
  count,
  variant = CounterCTABannerVariant.DEFAULT,
  onInteraction,
  testID,
}: CounterCTABannerProps) {
  // The corner itself compares with DEFAULT instead, so a third variant would be turned but still
  // sit at the bottom. A count of 0 must not reach `Indicator`, which would draw its live sign for
  // it.
  const isHeader = variant === CounterCTABannerVariant.HEADER;
  return (
    <Touchable
      accessibilityRole="button"
      minHeight={HEIGHT}
      justifyContent="center"
      overflow="hidden"
      borderRadius={isHeader ? 0 : 'borderRadius030'}
      bg="coreNavyD2"
      testID={testID}
      onPress={() => onInteraction()}
    >
      <RewardsPattern />
      <Box position="absolute" left={0} {...(isHeader ? { top: 0 } : { bottom: 0 })}>
        <CounterCTABannerCorner variant={variant} />
      </Box>
      <Flex align="center" justify="space-between" gap="space2" pl={HEIGHT} pr="space4" py="space2">
        <ButtonText size="lg" strong color="contentOnDark" flexShrink={1}>
          {title}
        </ButtonText>
        {count > 0 && <Indicator count={count} />}
      </Flex>
    </Touchable>
  );
}
