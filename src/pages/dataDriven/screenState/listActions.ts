import { getListItemData, replaceControlledItems, replaceListItems, withList } from './listData';
import { DataDrivenUiControlledContent } from './pageVocabulary';
import type { DataDrivenUiItem, ScreenActionHandler } from './screenStateTypes';

type Items = readonly DataDrivenUiItem[];

interface Place {
  /** Of the control whose content is replaced. */
  index: number;
  metadataKey?: string;
  metadataValue?: unknown;
}

/** A page document has come. */
export const receiveDataAction: ScreenActionHandler<{ data: Items }> = (state, { payload }) =>
  withList(state, payload.data);

export const insertLoadingStateAction: ScreenActionHandler<Place & { loadingComponents: Items }> = (
  state,
  { payload: { index, metadataKey, metadataValue, loadingComponents } },
) => withList(state, replaceListItems(state.listData.items, index, loadingComponents, metadataKey, metadataValue));

export const insertEmptyStateAction: ScreenActionHandler<Place & { emptyStateComponents: Items }> = (
  state,
  { payload: { index, metadataKey, metadataValue, emptyStateComponents } },
) => withList(state, replaceListItems(state.listData.items, index, emptyStateComponents, metadataKey, metadataValue));

/** Opens or closes a section. */
export const collapsibleClickAction: ScreenActionHandler<{ collapsibleId: string; collapsibleIndex: number }> = (
  state,
  { payload: { collapsibleId, collapsibleIndex } },
) => {
  const entry = state.collapsibleData[collapsibleId];
  if (!entry) return state;
  const toggled = { ...entry, isCollapsed: !entry.isCollapsed };
  const collapsibleData = { ...state.collapsibleData, [collapsibleId]: toggled };
  const content = entry.isCollapsed ? entry.component.content : [];
  const items = replaceControlledItems(
    state.listData.items,
    collapsibleIndex,
    content,
    DataDrivenUiControlledContent.COLLAPSIBLE_CONTROLLED,
  );
  const { collapsibleComponents, ...listData } = getListItemData(items, { collapsibleData });
  return {
    ...state,
    listData,
    collapsibleData: { ...collapsibleData, ...collapsibleComponents, [collapsibleId]: toggled },
  };
};
