import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from './afterPaint';

/**
 * The value as the customer sees it: a new one counts once the page that was drawn with it has reached the screen. What
 * it changes is drawn in steps that more urgent changes may interrupt, unless `draw` is another one.
 */
export function usePainted<Value>(value: Value, beforeAny: Value, draw = startTransition): Value {
  const [painted, setPainted] = useState(beforeAny);
  useEffect(() => afterPaint(() => draw(() => setPainted(() => value))), [value, draw]);
  return painted;
}
