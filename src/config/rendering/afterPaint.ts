/** Runs something once the page as it is drawn now has reached the screen. Gives what calls it off. */
export function afterPaint(run: () => void) {
  let afterFrame: ReturnType<typeof setTimeout>;
  // A frame is painted after its callbacks.
  const frame = requestAnimationFrame(() => {
    afterFrame = setTimeout(run);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(afterFrame);
  };
}
