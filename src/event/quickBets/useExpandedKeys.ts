/*
 * Keeps which market headers are open and which markets show all their selections, as two separate
 * hooks with state of their own. Both toggles read the old state first, store its opposite and
 * then pass the old state to a shared logger, which derives the event from it.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { logQuickBetsAnalytics, type QuickBetsView } from './logQuickBetsAnalytics';

/** Logs that markets have been opened or closed, once it is known on which tab. */
function useToggleLog(view: QuickBetsView) {
  const { analytics } = useDependencies();
  return (wasExpanded: boolean) => {
    // Without a tab title nothing is logged, but the toggle itself still takes effect.
    if (!view.pillText) return;
    const { QUICK_BETS_PLAYER_MARKETS_COLLAPSED, QUICK_BETS_PLAYER_MARKETS_EXPANDED } = EventNames;
    // The argument is the state before the toggle: true means that the market has just been
    // closed.
    const name = wasExpanded ? QUICK_BETS_PLAYER_MARKETS_COLLAPSED : QUICK_BETS_PLAYER_MARKETS_EXPANDED;
    logQuickBetsAnalytics(analytics, name, view);
  };
}

type ExpandedKeys = Readonly<Record<string, boolean>>;

/** Which headers are open. A header that isn't known is closed. */
export function useExpandedMarketHeaderKeys(view: QuickBetsView, initialKeys: readonly string[] = []) {
  // The initial keys are read on the first render alone. Keys that arrive later have to go through
  // setExpandedRowKeys.
  const [expandedKeys, setExpandedRowKeys] = useState<ExpandedKeys>(() =>
    Object.fromEntries(initialKeys.map((key) => [key, true])),
  );
  const logToggle = useToggleLog(view);
  const isMarketHeaderExpanded = (key: string) => expandedKeys[key] ?? false;
  function toggleMarketHeader(key: string) {
    const wasExpanded = isMarketHeaderExpanded(key);
    setExpandedRowKeys({ ...expandedKeys, [key]: !wasExpanded });
    logToggle(wasExpanded);
  }
  // The setter replaces the record and logs nothing, so it suits changes that the customer didn't
  // make by tapping a header.
  return { isMarketHeaderExpanded, toggleMarketHeader, setExpandedRowKeys };
}

/** Which markets show all of their selections. */
export function useShowMoreSelectionsKeys(view: QuickBetsView) {
  const [expandedKeys, setExpandedKeys] = useState<readonly string[]>([]);
  const logToggle = useToggleLog(view);
  const isShowMoreSelectionsExpanded = (key: string) => expandedKeys.includes(key);
  function toggleShowMoreSelections(key: string) {
    const wasExpanded = isShowMoreSelectionsExpanded(key);
    // A key is in the list exactly while its market is expanded, so closing filters it out and
    // opening appends it.
    setExpandedKeys(wasExpanded ? expandedKeys.filter((other) => other !== key) : [...expandedKeys, key]);
    logToggle(wasExpanded);
  }
  return { isShowMoreSelectionsExpanded, toggleShowMoreSelections };
}
