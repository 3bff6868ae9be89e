import { replaceEqualDeep } from '@tanstack/react-query';
import { useState } from 'react';
import { useDeferredOf } from '#/config/rendering/useDeferredOf';
import type { DataDrivenUiItem } from '../screenState/screenStateTypes';
import type { ListPlace } from './componentEntry';
import { ItemBoundary } from './ItemBoundary';
import { getKey, renderComponent } from './renderComponent';
import { renderMap } from './renderMap';

interface PageRowProps extends ListPlace {
  item: DataDrivenUiItem;
  /** What the page adds to an item before it is drawn. */
  transformItem: (item: DataDrivenUiItem) => DataDrivenUiItem;
}

/** A page comes whole each time that it is refreshed. What it says of the same row as before stays the same object. */
function useRenewed(key: string, item: DataDrivenUiItem): DataDrivenUiItem {
  const [known, setKnown] = useState({ key, item, renewed: item });
  if (known.item === item) return known.renewed;
  const renewed = known.key === key ? replaceEqualDeep(known.renewed, item) : item;
  setKnown({ key, item, renewed });
  return renewed;
}

/** A row of a page. Where a refresh changes many, whoever scrolls or presses meanwhile doesn't wait for them. */
export function PageRow({ item, transformItem, routeName, dispatch, index, dataDrivenUiKey }: PageRowProps) {
  const key = getKey(item, index);
  const shown = useDeferredOf(key, useRenewed(key, item));
  return (
    <ItemBoundary item={shown}>
      {renderComponent(transformItem(shown), renderMap, { routeName, dispatch, index, dataDrivenUiKey })}
    </ItemBoundary>
  );
}
