import { Box, Flex } from '#/design-system/talvora';
import { type BetslipKitItem, type BetslipSection, BetslipItemType, BetslipSectionType } from '../betslipRecords';
import { LEG_CONNECTOR_WIDTH } from '#/betslip/deletion/LegConnector';

interface ItemSeparatorProps {
  section: BetslipSection;
  /** Above the line. */
  leadingItem: BetslipKitItem;
}

/** Between two rows of a section. Where the legs are one bet, the line that joins them runs on. */
export function ItemSeparator({ section, leadingItem }: ItemSeparatorProps) {
  const next = section.data[section.data.indexOf(leadingItem) + 1];
  // Legs that are set apart have a gap above them.
  if (!next || next.type === BetslipItemType.BetslipConflicts) return null;
  if (section.type !== BetslipSectionType.Summary) return <Box height={1} bg="borderSubtle" />;
  return (
    <Flex height={1} bg="backgroundSurface" pl="space2">
      <Box width={LEG_CONNECTOR_WIDTH} alignItems="center">
        <Box width={1} height={1} bg="borderSubtle" />
      </Box>
      <Box flex={1} bg="borderSubtle" />
    </Flex>
  );
}
