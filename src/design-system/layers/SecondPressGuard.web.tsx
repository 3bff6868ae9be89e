import { type ComponentProps, useEffect } from 'react';
import { notePress } from './doublePress';
import type { SecondPressGuard as PhoneGuard } from './SecondPressGuard';

function guardClick(event: MouseEvent) {
  // A key presses nowhere.
  if (event.detail === 0 || !notePress(event)) return;
  event.stopPropagation();
  event.preventDefault();
}

/** In a browser buttons wait for the click, wherever the page draws them. */
export function SecondPressGuard({ children }: ComponentProps<typeof PhoneGuard>) {
  useEffect(() => {
    window.addEventListener('click', guardClick, true);
    return () => window.removeEventListener('click', guardClick, true);
  }, []);
  return children;
}
