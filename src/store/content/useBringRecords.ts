import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '../storeTypes';
import type { BroughtRecords } from './broughtRecords';
import { useShownIds } from './shownIds';

/**
 * The way into the store for markets and games that come beside a page's rows or without a page. They stay there for as
 * long as the component does, or until it brings others.
 */
export function useBringRecords() {
  const store = useStore<RootState>();
  const ids = useRef<readonly string[]>([]);
  useShownIds(() => ids.current);
  return (records: BroughtRecords) => {
    const [competitions, events, markets] = records(store.getState().cache.cmsContent);
    for (const action of [competitions, events, markets]) store.dispatch(action);
    ids.current = [events.payload.events, markets.payload.markets].flatMap(Object.keys);
  };
}
