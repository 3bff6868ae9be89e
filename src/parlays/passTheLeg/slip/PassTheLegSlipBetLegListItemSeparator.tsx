import { Box, Flex } from '#/design-system/talvora';

/** The line runs through the middle of the friends' pictures. */
export const PICTURE_SIZE = 48;

/** The dotted line that joins the legs. */
export const PassTheLegSlipBetLegListItemSeparator = ({ numberOfLines = 5 }: { numberOfLines?: number }) => (
  <Flex direction="column" align="center" gap="space05" width={PICTURE_SIZE} testID="connectorDotsWrapper">
    {Array.from({ length: numberOfLines }, (_, line) => (
      <Box
        key={line}
        height={2}
        borderLeftWidth="borderWidthDefault"
        borderColor="borderDefault"
        testID="solidVerticalLine"
      />
    ))}
  </Flex>
);
