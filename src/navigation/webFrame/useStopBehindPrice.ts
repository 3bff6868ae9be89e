import { useEffect, useRef } from 'react';
import { getSelectedChoicesCount } from '#/bet-builder/model/selectors/betslipSelectors';
import { getNumberOfSelectionsInBetslip } from '#/betslip/model/selectors/betslipSelectors';
import { usePreviousValue } from '#/config/rendering/useHasValueChanged';
import { useStateSelector } from '#/store/useStateSelector';

/** In a window with the betslip beside the page it has a button of its own, elsewhere it is on the bar of the page in front. */
function findWayToBetslip() {
  const name = QVLocalisedString('betActionButton.goToBetslip');
  return [...document.querySelectorAll<HTMLElement>(`[aria-label="${name}"]`)].at(-1);
}

/**
 * For who uses the keyboard: from a price that has just been chosen Tab leads to the betslip's button, and from there on
 * to what lies behind the price.
 */
export function useStopBehindPrice() {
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
      const focused = document.activeElement;
      const button = findWayToBetslip();
      if (focused === price.current && !event.shiftKey) {
        // On a page without a bar there may be none, or one on a page below that takes no focus.
        button?.focus();
        isBehindPrice = document.activeElement !== focused;
        if (isBehindPrice) event.preventDefault();
        return;
      }
      if (isBehindPrice && focused === button) {
        // From there the browser goes on by itself.
        price.current?.focus();
        if (event.shiftKey) event.preventDefault();
      }
      isBehindPrice = false;
    }
    document.addEventListener('keydown', lead);
    return () => document.removeEventListener('keydown', lead);
  }, []);
}
