import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type SharedLegPress, TOGGLE_SHARED_LEG } from '../../model/sharedLegs';
import { changeLegByPress } from './legThunks';

const presses = [TOGGLE_SHARED_LEG];

/** A price that is pressed on the page of a group build becomes a leg of it, or leaves it again. */
export function SharedLegsOrchestration() {
  const dispatch = useStoreDispatch();
  useObserveStoreAction<{ type: string; payload: SharedLegPress }>(presses, ({ payload }) =>
    dispatch(changeLegByPress(payload)),
  );
  return null;
}
