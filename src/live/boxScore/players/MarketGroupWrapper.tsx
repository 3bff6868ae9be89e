/*
 * Draws the tabs and markets of an open player, placed absolutely so that they span the whole
 * table from inside the player's row. What shows comes from useGetBoxScoreVisibleMarkets: a tab
 * press writes the chosen kind into the shared context, and the next render reads it back from
 * there. The row itself doesn't grow with this content, so DataRow reckons the room for it
 * separately.
 */
import { ModuleNames } from '#/analytics';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { TabBar } from '#/navigation/contentTabs/TabBar';
import { MarketGroup } from '../../widgets/MarketGroup';
import type { EnrichedRow } from '../data/playerMarketGroups';
import type { BoxScoreAnalytics } from '../useBoxScoreAnalytics';
import { useSharedPlayerContext } from './playerContext';
import { useGetBoxScoreVisibleMarkets } from './useGetBoxScoreVisibleMarkets';

/**
 * DataRow adds this to the height of an open row. A bar that is higher than this number would push
 * the markets over the next player.
 */
export const TAB_BAR_HEIGHT = 52;
export const BORDER_WIDTH = 1;

interface MarketGroupWrapperProps {
  /** Where it begins in its row. */
  top: number;
  width: number;
  row: EnrichedRow;
  analytics: BoxScoreAnalytics | undefined;
}

const margins = { marginTop: -4, marginRight: 'siblingSpace', marginBottom: 'smaller', marginLeft: 'base' } as const;

/** An open player's markets by kind, across the whole table: the rows of both its columns leave the room. */
export function MarketGroupWrapper({ top, width, row, analytics }: MarketGroupWrapperProps) {
  const context = useSharedPlayerContext();
  const selected = useGetBoxScoreVisibleMarkets(row);
  // Once for each opening, whoever has opened the player.
  useWhenOpened(selected ? true : undefined, () =>
    analytics?.logPlayerMarketsTabSelected({ playerId: row.id, tabName: selected?.key }),
  );
  // Stands below the hooks, which have to run in the same order while the player is closed.
  if (!selected) return null;

  // The tab's id is the group's own key, and it is later looked up in marketGroups. The two must
  // be equal, or a press would fall back to the first group.
  const tabs = Object.values(row.marketGroups ?? {}).map(({ key, label }) => ({ id: key, title: label, cards: [] }));
  function selectTab(_title: string, id: string) {
    context?.onPlayerTabSelected(row.key, id);
    analytics?.logPlayerMarketsTabSelected({ playerId: row.id, tabName: id });
  }
  return (
    <Column
      absolute
      top={top}
      left={0}
      width={width}
      backgroundColor="content"
      borderTopWidth={BORDER_WIDTH}
      borderTopColor="subtle"
      borderBottomWidth={BORDER_WIDTH}
      borderBottomColor="default"
    >
      <Column height={TAB_BAR_HEIGHT}>
        <TabBar
          tabs={tabs}
          selectedTabId={selected.key}
          selectTab={selectTab}
          showOneTabEnabled
          hasShadow={false}
          borderBottomColor="subtle"
          marginBottom="smaller"
        />
      </Column>
      <MarketGroup
        markets={selected.markets}
        isCard={false}
        selectionSource={ModuleNames.BOX_SCORE_MODAL}
        containerStyles={margins}
      />
    </Column>
  );
}
