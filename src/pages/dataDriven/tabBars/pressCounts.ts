import type { TabBarOptions } from './tabBarOptions';

/**
 * How often the customer has changed the tab of each screen. An answer to a question from before the last change comes
 * too late: it would take them back to the tab that they left.
 */
const counts = new Map<string, number>();

export const countPress = (dataDrivenUiKey: string) =>
  void counts.set(dataDrivenUiKey, (counts.get(dataDrivenUiKey) ?? 0) + 1);

/** Tells from now on whether the customer is still on the tab of this moment. */
export function watchTab(dataDrivenUiKey: string): () => boolean {
  const count = counts.get(dataDrivenUiKey);
  return () => counts.get(dataDrivenUiKey) === count;
}

/** The same for what a tab bar loads: nothing is done any more for a screen that has gone. */
export function watchTabOnScreen({ dataDrivenUiKey, isAlive }: Pick<TabBarOptions, 'dataDrivenUiKey' | 'isAlive'>) {
  const isSameTab = watchTab(dataDrivenUiKey);
  return () => isSameTab() && isAlive?.() !== false;
}
