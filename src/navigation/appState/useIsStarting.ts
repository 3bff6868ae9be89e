import { usePainted } from '#/config/rendering/usePainted';
import { useStateSelector } from '#/store/useStateSelector';
import { isStarting } from '../model/appStateSlice';

/** A recycling list remembers rows that it was only about to draw, and fails if fewer come in between. */
const inOneGo = (change: () => void) => change();

/** Until the app's first page is on screen: what the customer can do without for a moment would hold up the first odds. */
export function useIsStarting() {
  const isAppStarting = useStateSelector(isStarting);
  return usePainted(isAppStarting, isAppStarting, inOneGo);
}
