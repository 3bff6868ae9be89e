import { Box, ButtonText, Flex, Touchable } from '#/design-system/talvora';
import { Indicator } from '../chips/Indicator';
import { CounterCTABannerCorner } from './CounterCTABannerCorner';
import { CounterCTABannerVariant, HEIGHT } from './counterCTABannerVariant';
import { RewardsPattern } from './RewardsPattern';

interface CounterCTABannerProps {
  title: string;
  /** How many rewards wait; none shows no number. */
  count: number;
  variant?: CounterCTABannerVariant;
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
