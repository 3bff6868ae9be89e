import { dequal } from 'dequal';
import { useEffect, useRef } from 'react';

/** What the value was when the component was last drawn; at first the value itself. */
export function usePreviousValue<Value>(value: Value): Value {
  'use no memo'; // The former drawing's value is read on purpose.
  const previous = useRef(value);
  useEffect(() => {
    previous.current = value;
  });
  // oxlint-disable-next-line react/refs -- see above
  return previous.current;
}

/** True while drawing with another value than the time before. Lists and records made anew compare by content. */
export function useHasValueChanged(value: unknown, comparesContent = false): boolean {
  const previous = usePreviousValue(value);
  return comparesContent ? !dequal(previous, value) : !Object.is(previous, value);
}
