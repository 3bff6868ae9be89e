import { Dimensions } from 'react-native';
import { useIsStarting } from '#/navigation/appState/useIsStarting';

/** A tile or tab of usual width. */
const ITEM_WIDTH = 78;

/** The items of a row of tabs or tiles; while the app starts only as far as the window shows them. */
export function useRowInSight<Item>(items: readonly Item[]) {
  const data = useIsStarting() ? items.slice(0, Math.ceil(Dimensions.get('window').width / ITEM_WIDTH)) : items;
  return { data, isPartial: data.length < items.length };
}
