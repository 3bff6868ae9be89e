/** Whether a pointer can rest on things here: on neither a phone nor a touch-only browser. */
export function isHoverableDevice() {
  return typeof window !== 'undefined' && !!window.matchMedia && window.matchMedia('(hover: hover)').matches;
}
