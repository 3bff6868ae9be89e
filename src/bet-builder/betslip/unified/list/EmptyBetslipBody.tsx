import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BodyText, Flex } from '#/design-system/talvora';

/** In place of the list of a betslip that holds nothing. */
export const EmptyBetslipBody = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <Flex direction="column" flex={1} align="center" pt="space12" px="space4" gap="space2">
    <Icon name="emptyStateCoupons" size={120} />
    <BodyText size="xl" accessibilityRole="header">
      {title}
    </BodyText>
    <BodyText color="contentSubtle">{subtitle}</BodyText>
  </Flex>
);
