const LEAST_TOUCH_SIZE = 44;

const missingTo = (size: number) => Math.max(0, (LEAST_TOUCH_SIZE - size) / 2);

/** How far a control must take touches around itself to be easy to hit; a wide one is given its height only. */
export function touchSlop(height: number, width = LEAST_TOUCH_SIZE) {
  const vertical = missingTo(height);
  const horizontal = missingTo(width);
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
}
