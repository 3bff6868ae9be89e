import { useEffectEvent, useInsertionEffect } from 'react';
import type { AppThunk } from '../storeTypes';
import { unusedGamesForgotten } from './contentActions';

type ListIds = () => readonly (string | number)[];

/** Of what is on screen, and of what waits behind it. */
const lists = new Set<ListIds>();

/** For as long as the component is there, the store keeps these markets and games. They are asked for rarely. */
export function useShownIds(listIds: ListIds) {
  const listLatest = useEffectEvent(listIds);
  // Of a kept view that is out of sight, React ends all other effects.
  useInsertionEffect(() => {
    const list = () => listLatest();
    lists.add(list);
    return () => void lists.delete(list);
  }, []);
}

/** An app that is never ended would otherwise keep every game that its customer has come across. */
export const forgetUnusedGames = (): AppThunk => (dispatch) =>
  void dispatch(unusedGamesForgotten([...lists].flatMap((list) => list())));
