/*
 * Stacks a centred title over a value, with an optional smaller suffix at the value's lower edge.
 */
import { BodyText, Flex, LabelText } from '#/design-system/talvora';

interface SeasonStatsItemProps {
  title: string;
  value: string | number;
  /**
   * An empty string is left out just as a missing suffix is, so no empty label takes up the gap.
   */
  valueSuffix?: string;
}

/** One figure of a player's season. */
export const SeasonStatsItem = ({ title, value, valueSuffix }: SeasonStatsItemProps) => (
  <Flex direction="column" align="center">
    <LabelText width="100%" textAlign="center" fontSize="bodyXSmallRegular">
      {title}
    </LabelText>
    <Flex align="end" gap="space05">
      <BodyText size="lg">{value}</BodyText>
      {!!valueSuffix && (
        <LabelText size="sm" color="contentSubtle">
          {valueSuffix}
        </LabelText>
      )}
    </Flex>
  </Flex>
);
