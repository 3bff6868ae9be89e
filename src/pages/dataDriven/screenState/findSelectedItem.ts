import type { TabRecord } from './screenStateTypes';

/** The tab or pill of that id with its place in the bar; the first where there is none. */
export function findSelectedItem<Item extends { id?: string }>(items: readonly Item[], id: string | undefined) {
  const position = Math.max(
    items.findIndex((item) => item.id === id),
    0,
  );
  return { selectedItem: items[position], position };
}

/** The tab to show: the one that is asked for while it is there, else the first that everybody can open. */
export function findSelectedTab(
  tabs: readonly TabRecord[],
  { tabId, deepLinkId }: { tabId?: string; deepLinkId?: string },
): string | undefined {
  const known = tabs.find(({ id }) => id === tabId);
  const linked = deepLinkId ? tabs.find((tab) => tab.deepLinkId === deepLinkId) : undefined;
  const ordinary = tabs.find(({ metadata }) => !metadata?.conditionalTabComponentToRender);
  return (known ?? linked ?? ordinary ?? tabs[0])?.id;
}
