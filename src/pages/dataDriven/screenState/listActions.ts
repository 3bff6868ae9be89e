/*
 * Handlers that take a state and a payload and return the next state, for changes of the list that
 * don't select a tab or pill. Replacements go through replaceItemsAt, which finds the control and
 * swaps the run of rows after it; a section press rebuilds the list itself, because it has to
 * change collapsibleData first.
 */
import { findTabBar, getListItemData, replaceControlledItems, replaceListItems, withList } from './listData';
import { DataDrivenUiControlledContent } from './pageVocabulary';
import type { DataDrivenUiItem, DduiScreenState, ScreenActionHandler } from './screenStateTypes';

type Items = readonly DataDrivenUiItem[];

interface Place {
  /** Of the control whose content is replaced. */
  index: number;
  metadataKey?: string;
  metadataValue?: unknown;
}

function replaceItemsAt(state: DduiScreenState, { index, metadataKey, metadataValue }: Place, newItems: Items) {
  const { items } = state.listData;
  // Tab content looks up its bar again: noted at 1, the bar stands at 2 once a section above has
  // shown one row. Other controls are taken at the index given.
  const isOfTabs = metadataKey === DataDrivenUiControlledContent.TAB_CONTROLLED;
  const place = isOfTabs ? findTabBar(items, index) : index;
  // Without a key and a truthy value the new items replace everything after the control, to the
  // end of the list.
  return withList(state, replaceListItems(items, place, newItems, metadataKey, metadataValue));
}

/** A page document has come. */
export const receiveDataAction: ScreenActionHandler<{ data: Items }> = (state, { payload }) =>
  withList(state, payload.data);

export const insertLoadingStateAction: ScreenActionHandler<Place & { loadingComponents: Items }> = (
  state,
  { payload },
) => replaceItemsAt(state, payload, payload.loadingComponents);

export const insertEmptyStateAction: ScreenActionHandler<Place & { emptyStateComponents: Items }> = (
  state,
  { payload },
) => replaceItemsAt(state, payload, payload.emptyStateComponents);

/** Placeholders that still stand under the tabs give way to these items. */
export const endWaitingAction: ScreenActionHandler<{ index: number; emptyStateComponents: Items }> = (
  state,
  { payload: { index, emptyStateComponents } },
) => {
  const { items } = state.listData;
  // Just the row directly after the bar is looked at. Where the bar is the last row this is
  // undefined, and the state stays the same object.
  const isWaiting = items[findTabBar(items, index) + 1]?.component.endsWith('LoadingSkeleton');
  const ofTabs = { metadataKey: DataDrivenUiControlledContent.TAB_CONTROLLED, metadataValue: true };
  return isWaiting ? replaceItemsAt(state, { index, ...ofTabs }, emptyStateComponents) : state;
};

/** Opens or closes a section. */
export const collapsibleClickAction: ScreenActionHandler<{ collapsibleId: string; collapsibleIndex: number }> = (
  state,
  { payload: { collapsibleId, collapsibleIndex } },
) => {
  const entry = state.collapsibleData[collapsibleId];
  if (!entry) return state;
  const toggled = { ...entry, isCollapsed: !entry.isCollapsed };
  const collapsibleData = { ...state.collapsibleData, [collapsibleId]: toggled };
  // The entry still holds the state before the press, so a closed section gets its content here
  // and an open one gets none.
  const content = entry.isCollapsed ? entry.component.content : [];
  const items = replaceControlledItems(
    state.listData.items,
    collapsibleIndex,
    content,
    DataDrivenUiControlledContent.COLLAPSIBLE_CONTROLLED,
  );
  // The toggled data must be passed in: getListItemData drops section content and builds it again
  // by isCollapsed, so the old data would undo the press.
  const { collapsibleComponents, ...listData } = getListItemData(items, { collapsibleData });
  return {
    ...state,
    listData,
    collapsibleData: { ...collapsibleData, ...collapsibleComponents, [collapsibleId]: toggled },
  };
};
