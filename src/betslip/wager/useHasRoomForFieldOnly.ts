import { useIsRoomShort } from '#/design-system/sheets/useKeyboardHeight';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsBeingWrittenFromBetKey } from '../model/selectors/betKeySelectors';

/** On a small phone, the keyboard leaves a bet room for its name and the amount that is being written. */
export function useHasRoomForFieldOnly(betKey: BetKey): boolean {
  const isBeingWritten = useStateSelector(getIsBeingWrittenFromBetKey(betKey));
  return useIsRoomShort() && isBeingWritten;
}
