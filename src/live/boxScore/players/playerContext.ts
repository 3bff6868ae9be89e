import { createContext, useContext, useState } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';

/** Which players are open, and on which of their markets. The rows of a table stand in two columns that share it. */
export interface PlayerContextValue {
  expandedPlayers: ReadonlySet<string>;
  isPlayerExpanded(rowKey: string): boolean;
  /** Opens or closes. */
  onPlayerExpanded(rowKey: string): void;
  /** By row: the kind of markets that the customer has chosen. */
  expandedPlayerTab: ReadonlyMap<string, string>;
  onPlayerTabSelected(rowKey: string, groupKey: string): void;
  /** 0 while it isn't known. */
  tableWidth: number;
  setTableWidth(width: number): void;
}

export const PlayerContext = createContext<PlayerContextValue | undefined>(undefined);

/** Nothing outside a box score: there no player opens. */
export const useSharedPlayerContext = () => useContext(PlayerContext);

function toggle(keys: ReadonlySet<string>, key: string) {
  const toggled = new Set(keys);
  if (!toggled.delete(key)) toggled.add(key);
  return toggled;
}

export function usePlayerContext(): PlayerContextValue {
  const [expandedPlayers, setExpandedPlayers] = useState<ReadonlySet<string>>(() => new Set());
  const [expandedPlayerTab, setExpandedPlayerTab] = useState<ReadonlyMap<string, string>>(() => new Map());
  const { width } = useDisplayDimensions();
  // On a web page a table isn't as wide as the window.
  const [measuredWidth, setTableWidth] = useState(0);
  return {
    expandedPlayers,
    isPlayerExpanded: (rowKey) => expandedPlayers.has(rowKey),
    onPlayerExpanded: (rowKey) => setExpandedPlayers((keys) => toggle(keys, rowKey)),
    expandedPlayerTab,
    onPlayerTabSelected: (rowKey, groupKey) =>
      setExpandedPlayerTab((tabs) => (tabs.get(rowKey) === groupKey ? tabs : new Map(tabs).set(rowKey, groupKey))),
    tableWidth: isWeb ? measuredWidth : width,
    setTableWidth,
  };
}
