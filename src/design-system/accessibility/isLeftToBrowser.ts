import type { GestureResponderEvent } from 'react-native';

/**
 * For a press on what is an anchor on a web page: with one of these keys held, the browser opens it elsewhere. Else the app
 * opens the page itself.
 */
export function isLeftToBrowser(event: GestureResponderEvent): boolean {
  const { ctrlKey, metaKey, shiftKey } = event.nativeEvent as Partial<
    Record<'ctrlKey' | 'metaKey' | 'shiftKey', boolean>
  >;
  const isForNewTab = Boolean(ctrlKey || metaKey || shiftKey);
  if (!isForNewTab) event.preventDefault();
  return isForNewTab;
}
