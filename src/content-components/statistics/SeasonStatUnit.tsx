import { Flex, HeaderText, MetaDataText } from '#/design-system/talvora';

interface SeasonStatUnitProps {
  title: string;
  value: string | number;
  /** Of the value, such as "yds". */
  unit: string;
}

/** One figure of a player's season with its unit. */
export const SeasonStatUnit = ({ title, value, unit }: SeasonStatUnitProps) => (
  <Flex direction="column">
    <Flex align="end" gap="space1">
      <HeaderText size="lg" color="contentStrong">
        {value}
      </HeaderText>
      <MetaDataText case="uppercase" color="contentStrong" letterSpacing="letterSpacing020" mb="space05">
        {unit}
      </MetaDataText>
    </Flex>
    <MetaDataText size="sm" case="uppercase" color="contentSubtle" letterSpacing="letterSpacing020">
      {title}
    </MetaDataText>
  </Flex>
);
