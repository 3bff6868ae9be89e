import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { getSelectedChoicesCount } from '#/bet-builder/model/selectors/betslipSelectors';
import { getNumberOfSelectionsInBetslip } from '#/betslip/model/selectors/betslipSelectors';
import { usePreviousValue } from '#/config/rendering/useHasValueChanged';
import { useStateSelector } from '#/store/useStateSelector';

/**
 * For who uses the keyboard: from a price that has just been chosen Tab leads to this button, and from there on to what
 * lies behind the price.
 */
export function useStopBehindPrice(button: RefObject<View | null>) {
  const count = useStateSelector((state) => getNumberOfSelectionsInBetslip(state) + getSelectedChoicesCount(state));
  const formerCount = usePreviousValue(count);
  const price = useRef<HTMLElement>(null);
  useEffect(() => {
    if (count > formerCount) price.current = document.activeElement as HTMLElement;
  }, [count, formerCount]);

  useEffect(() => {
    let isBehindPrice = false;
    function lead(event: KeyboardEvent) {
      if (event.key !== 'Tab') return;
      const focused: unknown = document.activeElement;
      if (focused === price.current && !event.shiftKey) {
        isBehindPrice = true;
        button.current?.focus();
        return event.preventDefault();
      }
      if (isBehindPrice && focused === button.current) {
        // From there the browser goes on by itself.
        price.current?.focus();
        if (event.shiftKey) event.preventDefault();
      }
      isBehindPrice = false;
    }
    document.addEventListener('keydown', lead);
    return () => document.removeEventListener('keydown', lead);
  }, [button]);
}
