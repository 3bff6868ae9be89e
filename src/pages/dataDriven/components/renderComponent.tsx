import type { ReactElement } from 'react';
import type { DataDrivenUiItem } from '../screenState/screenStateTypes';
import type { DataDrivenComponentEntry } from './componentEntry';

export type ComponentTable = Readonly<Record<string, DataDrivenComponentEntry | undefined>>;

/** Fields that the component doesn't know are dropped; `false` and 0 are values. */
export const formatProps = (item: DataDrivenUiItem, { defaults }: Pick<DataDrivenComponentEntry, 'defaults'>) =>
  Object.fromEntries(
    Object.entries(defaults)
      .filter(([name]) => name !== 'children')
      .map(([name, fallback]) => [name, item[name] ?? fallback]),
  );

/** Draws an item and all in it. What the app doesn't know is left out. */
export function renderComponent(
  item: DataDrivenUiItem,
  table: ComponentTable,
  extraProps: object = {},
  key?: string,
): ReactElement | null {
  const known = Object.hasOwn(table, item.component) ? table[item.component] : undefined;
  if (!known) return null;
  const { component: Component } = known;
  const props = { ...formatProps(item, known), ...extraProps };
  if (!item.children) return <Component key={key} {...props} />;
  return (
    <Component key={key} {...props}>
      {item.children.map((child, index) => renderComponent(child, table, extraProps, `${child.component}-${index}`))}
    </Component>
  );
}

const isFilled = (value: unknown) => value !== undefined && value !== null && value !== '';

export function getKey(item: DataDrivenUiItem, index: number): string {
  if (item.id) return item.id;
  const { component, eventId, marketLayoutType, marketLayoutModalTitle } = item;
  const names = [eventId, marketLayoutType, marketLayoutModalTitle];
  return names.every(isFilled) ? [component, ...names].join('-') : `${component}-${index}`;
}

/** Rows of one type use each other's views again. */
export const getItemType = ({ component, marketLayoutType }: DataDrivenUiItem) =>
  component === 'MarketLayout' ? `${component}-${String(marketLayoutType)}` : component;
