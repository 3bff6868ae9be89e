import { NativeStackView as ScreenStack } from '@react-navigation/native-stack';
import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { CLOSING_IN_MS } from '../../modules/device.ts';

/** The app has nothing there any more: its words are drawn, not written. */
function drawTexts(screen: Element) {
  const walker = document.createTreeWalker(screen, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  for (const text of texts) {
    const words = document.createElement('span');
    words.dataset.words = text.data;
    text.replaceWith(words);
  }
}

/** Takes the place of the method by which React takes a screen out of its stack. */
function closeScreen(this: Element, screen: HTMLElement) {
  if (!screen.checkVisibility()) return Element.prototype.removeChild.call(this, screen);
  // React would give the focus back to what is still there. The screen itself goes on taking presses.
  for (const part of screen.children) part.toggleAttribute('inert', true);
  if (screen.contains(document.activeElement)) (document.activeElement as HTMLElement).blur();
  screen.ariaHidden = 'true';
  screen.dataset.closing = '';
  drawTexts(screen);
  // What fades out of a closed screen is taken for one, and goes by itself.
  setTimeout(() => screen.remove(), CLOSING_IN_MS);
  return screen;
}

function takePress(event: Event) {
  if (!(event.target instanceof Element) || !event.target.closest('[data-closing]')) return;
  event.stopImmediatePropagation();
  event.preventDefault();
}
for (const name of ['pointerdown', 'touchstart', 'mousedown', 'pointerup', 'touchend', 'mouseup', 'click'])
  document.addEventListener(name, takePress, { capture: true, passive: false });

/** As on Android, a closed screen stays drawn for a moment and takes the presses, of which the app doesn't hear. */
export function NativeStackView(props: ComponentProps<typeof ScreenStack>) {
  const frame = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const screens = frame.current?.lastElementChild;
    if (screens) Object.assign(screens, { removeChild: closeScreen });
  }, []);
  return (
    <div ref={frame} style={{ display: 'contents' }}>
      <ScreenStack {...props} />
    </div>
  );
}
