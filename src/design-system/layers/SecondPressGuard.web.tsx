import { type ComponentProps, useEffect } from 'react';
import { isEchoOfAnswer, notePress } from './doublePress';
import type { SecondPressGuard as PhoneGuard } from './SecondPressGuard';

function guardClick(event: MouseEvent) {
  const { pageX, pageY, timeStamp: time, detail, target } = event;
  // A key presses nowhere.
  if (detail === 0) return;
  // The next question may have come: it stands in such a window, too.
  const isEcho = isEchoOfAnswer(event, time) && !(target as Element).closest('[role=alertdialog]');
  if (!isEcho && !notePress({ pageX, pageY, time }, target)) return;
  event.stopPropagation();
  event.preventDefault();
}

/**
 * In a browser buttons wait for the click, wherever the page draws them. What a phone takes for itself, as for a screen
 * that is still closing, never comes as far as this: the next press is the customer's first.
 */
export function SecondPressGuard({ children }: ComponentProps<typeof PhoneGuard>) {
  useEffect(() => {
    document.addEventListener('click', guardClick, true);
    return () => document.removeEventListener('click', guardClick, true);
  }, []);
  return children;
}
