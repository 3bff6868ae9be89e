/**
 * A browser takes the end of a swipe by mouse for a press of the button at which it began, which may be the one that
 * places the bet. Phones cancel that press by themselves.
 */
export function dropClickOfSwipe() {
  if (typeof document === 'undefined') return;
  const drop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', drop, { capture: true });
  // The click follows the release at once.
  const stop = () => setTimeout(() => document.removeEventListener('click', drop, { capture: true }));
  document.addEventListener('pointerup', stop, { capture: true, once: true });
  document.addEventListener('pointercancel', stop, { capture: true, once: true });
}
