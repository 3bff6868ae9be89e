import { useEffect, useEffectEvent } from 'react';
import type { AppThunk } from '../storeTypes';
import { unusedGamesForgotten } from './contentActions';

type ListIds = () => readonly (string | number)[];

/** Of what is on screen, and of what waits behind it. */
const lists = new Set<ListIds>();

/** For as long as the component is there, the store keeps these markets and games. They are asked for rarely. */
export function useShownIds(listIds: ListIds) {
  const listLatest = useEffectEvent(listIds);
  useEffect(() => {
    const list = () => listLatest();
    lists.add(list);
    return () => void lists.delete(list);
  }, []);
}

/** An app that is never ended would otherwise keep every game that its customer has come across. */
export const forgetUnusedGames = (): AppThunk => (dispatch) =>
  void dispatch(unusedGamesForgotten({ now: Date.now(), shownIds: [...lists].flatMap((list) => list()) }));
