import type { FocusProps } from './selectOnFocus';

function selectText(field: HTMLInputElement) {
  function select() {
    clearTimeout(timer);
    field.removeEventListener('keydown', select);
    if (document.activeElement === field) field.select();
  }
  // A press of the mouse still puts its cursor there after the focus.
  const timer = setTimeout(select);
  field.addEventListener('keydown', select);
}

/** The library's own way comes late on a busy page: the next digit then replaces those that were typed before it. */
export function selectOnFocus({ selectTextOnFocus = false, onFocus }: FocusProps): FocusProps {
  if (!selectTextOnFocus) return { onFocus };
  return {
    onFocus(event) {
      selectText(event.target as unknown as HTMLInputElement);
      onFocus?.(event);
    },
  };
}
