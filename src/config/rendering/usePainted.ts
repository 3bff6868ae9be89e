import { startTransition, useEffect, useState } from 'react';

/**
 * The value as the customer sees it: a new one counts once the page that was drawn with it has reached the screen. What
 * it changes is drawn in steps that more urgent changes may interrupt, unless `draw` is another one.
 */
export function usePainted<Value>(value: Value, beforeAny: Value, draw = startTransition): Value {
  const [painted, setPainted] = useState(beforeAny);
  useEffect(() => {
    let afterFrame: ReturnType<typeof setTimeout>;
    // A frame is painted after its callbacks.
    const frame = requestAnimationFrame(() => {
      afterFrame = setTimeout(() => draw(() => setPainted(() => value)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(afterFrame);
    };
  }, [value, draw]);
  return painted;
}
