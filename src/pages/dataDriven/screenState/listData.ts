import { ComponentKeys, ComponentNames, DataDrivenUiControlledContent } from './pageVocabulary';
import type {
  CollapsibleData,
  CollapsibleItem,
  DataDrivenUiItem,
  DduiScreenState,
  ListData,
  RestrictionContext,
} from './screenStateTypes';

type Items = readonly DataDrivenUiItem[];

export interface ListItemData extends ListData {
  /** An entry for each collapsible section of the list. */
  collapsibleComponents: CollapsibleData;
}

const { TAB_CONTROLLED, PILL_CONTROLLED, COLLAPSIBLE_CONTROLLED } = DataDrivenUiControlledContent;
const ownershipFlags = [TAB_CONTROLLED, PILL_CONTROLLED, COLLAPSIBLE_CONTROLLED];

/** Before anything is measured. */
const ESTIMATED_ITEM_SIZE = 80;
const stickyComponents: readonly string[] = [ComponentNames.TAB_BAR, ComponentNames.SIMPLE_TAB_BAR];

export const collapsibleKeyOf = (id: string | undefined) => `${ComponentKeys.COLLAPSIBLE}-${id ?? ''}`;

/**
 * Puts the new items in the place of the run that follows the control: the items that hold the value under the key, or
 * without a key all to the end of the list.
 */
export function replaceListItems(
  items: Items,
  index: number,
  newItems: Items = [],
  metadataKey?: string,
  metadataValue?: unknown,
): DataDrivenUiItem[] {
  const start = index + 1;
  const isKeyed = Boolean(metadataKey && metadataValue);
  const following = items.slice(start);
  const length = following.findIndex(({ metadata }) => isKeyed && metadata?.[metadataKey ?? ''] !== metadataValue);
  const end = !isKeyed || length < 0 ? items.length : start + length;
  return [...items.slice(0, start), ...newItems, ...items.slice(end)];
}

/** Content belongs to its control and to whatever the control itself belongs to; else old rows would stay behind. */
function ownBy(content: Items, key: DataDrivenUiControlledContent, control: DataDrivenUiItem | undefined): Items {
  const inherited = ownershipFlags.filter((flag) => control?.metadata?.[flag] === true);
  const flags = Object.fromEntries([...inherited, key].map((flag) => [flag, true]));
  return content.map((item) => ({ ...item, metadata: { ...item.metadata, ...flags } }));
}

/** Shows other content under the control at that place in the list. */
export const replaceControlledItems = (
  items: Items,
  index: number,
  content: Items | undefined,
  key: DataDrivenUiControlledContent,
): DataDrivenUiItem[] => replaceListItems(items, index, ownBy(content ?? [], key, items[index]), key, true);

/** Where the page's tab bar stands now: a section above it may have been opened or closed since its place was noted. */
export function findTabBar(items: Items, notedIndex: number, name: ComponentNames = ComponentNames.TAB_BAR): number {
  if (items[notedIndex]?.component === name) return notedIndex;
  const index = items.findIndex(({ component }) => component === name);
  return index < 0 ? notedIndex : index;
}

const isCollapsible = (item: DataDrivenUiItem): item is CollapsibleItem =>
  item.component === ComponentNames.COLLAPSIBLE;

interface FilteredItem extends DataDrivenUiItem {
  content?: Items;
  restrictionContext?: RestrictionContext;
}

/** Items that only tell for whom their content is: it stands in their place. */
export const unwrap = (items: Items): Items =>
  items.flatMap((item) => {
    if (item.component !== 'FilteredContent') return [item];
    const { content = [], metadata, restrictionContext } = item as FilteredItem;
    return unwrap(
      content.map((inner) => ({ restrictionContext, ...inner, metadata: { ...inner.metadata, ...metadata } })),
    );
  });

/** Also the items inside of others, as rows and columns hold them. */
export const withInner = (items: Items): Items =>
  items.flatMap((item) => [item, ...withInner(Array.isArray(item.children) ? item.children.filter(Boolean) : [])]);

/** The list without what its sections show. */
function withoutSectionContent(items: Items): Items {
  let isInSection = false;
  return items.filter((item) => {
    const isContent = isInSection && item.metadata?.[COLLAPSIBLE_CONTROLLED] === true;
    isInSection = isContent || isCollapsible(item);
    return !isContent;
  });
}

/**
 * The list as it is drawn: each open section is followed by its content, each closed one by none of it. Doing it again
 * to the result changes nothing, so every change of the list may end with it.
 */
export function getListItemData(
  items: Items,
  { collapsibleData }: Pick<DduiScreenState, 'collapsibleData'>,
): ListItemData {
  const collapsibleComponents: Record<string, CollapsibleData[string]> = {};
  const openSections = (rows: Items): Items =>
    rows.flatMap((item) => {
      if (!isCollapsible(item)) return [item];
      const key = collapsibleKeyOf(item.id);
      const isCollapsed = collapsibleData[key]?.isCollapsed ?? item.isCollapsedByDefault ?? true;
      collapsibleComponents[key] = { isCollapsed, component: item };
      if (isCollapsed) return [item];
      return [item, ...openSections(ownBy(unwrap(item.content ?? []), COLLAPSIBLE_CONTROLLED, item))];
    });
  const list = openSections(withoutSectionContent(unwrap(items)));
  return {
    items: list,
    estimatedSize: list.length > 0 ? ESTIMATED_ITEM_SIZE : 0,
    stickyIndices: list.flatMap(({ component }, index) => (stickyComponents.includes(component) ? [index] : [])),
    collapsibleComponents,
  };
}

/** The state with this list; what it knows of sections that aren't in the list stays. */
export function withList(state: DduiScreenState, items: Items): DduiScreenState {
  const { collapsibleComponents, ...listData } = getListItemData(items, state);
  return { ...state, listData, collapsibleData: { ...state.collapsibleData, ...collapsibleComponents } };
}
