import type { ComponentType, ReactNode } from 'react';
import type { RouteName } from '#/config/routes/routeNames';
import type { AppDispatch } from '#/store/storeTypes';

/** What each component of a page's list gets beside its own properties. */
export interface ListPlace {
  routeName: RouteName;
  dispatch: AppDispatch;
  /** In the list. */
  index: number;
  /** Names this instance of the page. */
  dataDrivenUiKey: string;
}

export interface DataDrivenComponentEntry {
  component: ComponentType<Record<string, unknown> & { children?: ReactNode }>;
  /** By property: what it is where the item has none. Fields that stand here never are dropped. */
  defaults: Readonly<Record<string, unknown>>;
}

type Own<Props> = Omit<Props, keyof ListPlace | 'children'>;

/** A component of page documents. Its defaults name all that it takes from an item. */
export const entry = <Props extends object>(
  component: ComponentType<Props>,
  defaults: Record<keyof Own<Props>, unknown> & Partial<Own<Props>>,
): DataDrivenComponentEntry => ({ component: component as unknown as DataDrivenComponentEntry['component'], defaults });
