import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Pill } from '#/design-system/talvora';
import type { QuickBetsTab } from '#/services/documents/live/quickBets';

interface PillsProps {
  items: readonly QuickBetsTab[];
  /** Places among the items. */
  selectedTabId: number;
  onSelect: (tabId: number) => void;
}

/** What can be bet on right now, by kind. */
export function Pills({ items, selectedTabId, onSelect }: PillsProps) {
  if (items.length === 0) return null;
  return (
    <Box backgroundColor="content">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} accessibilityRole="tablist">
        <Row gap="siblingSpace" paddingX="screenEdge" paddingY="siblingSpace">
          {items.map(({ title }, index) => (
            <Pill
              key={`pill-${index}`}
              large
              label={title}
              selected={index === selectedTabId}
              accessibilityRole="tab"
              onPress={() => onSelect(index)}
            >
              {title}
            </Pill>
          ))}
        </Row>
      </ScrollView>
    </Box>
  );
}
