/*
 * Draws the home page's pulse cards from the store as a horizontal strip, narrowed to one tab's
 * cards when a tab is named.
 */
import { PulseHeader } from '#/content-components/pulse/PulseHeader';
import { PulseCardsOrigins, PulseHeaderSize, type PulseItem } from '#/content-components/pulse/pulseTypes';
import { isNative } from '#/config/platform/platformChecks';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { useStateSelector } from '#/store/useStateSelector';

/**
 * Used as a minimum, so the row keeps its place while the cards load and can still grow.
 */
const PULSE_HEIGHT = isNative ? 185 : 208;

interface HomePulseListItemProps {
  listKey: string;
  /** Only the cards that are tagged for this tab. */
  tabName?: string;
}

/** What others bet on right now. */
export function HomePulseListItem({ listKey, tabName }: HomePulseListItemProps) {
  const { items, loaded } = useStateSelector(({ cache }) => cache.homeCMPContent.pulse);
  // Case doesn't count: the tag 'NBA' suits the tab 'nba'. A card without tags suits no tab, and
  // shows just where no tab is named.
  const isForTab = ({ tags = [] }: PulseItem) => tags.some((tag) => tag.toLowerCase() === tabName?.toLowerCase());
  const shown = loaded && tabName ? items.filter(isForTab) : items;
  return (
    <Box minHeight={PULSE_HEIGHT} backgroundColor="content">
      <PulseHeader
        listKey={listKey}
        items={shown}
        backgroundColor="transparent"
        isLoading={!loaded}
        layoutConfig={{ header: PulseHeaderSize.SMALL, isCardListVertical: false, origin: PulseCardsOrigins.HOME }}
      />
    </Box>
  );
}
