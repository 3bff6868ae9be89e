import type { Device } from '../../modules/device.ts';
import { keyboardHeightOn, systemBars } from '../../modules/keyboard.ts';

/**
 * The library learns from an element of its own what the bars cover and how large the window is. It looks again when that
 * element's padding has changed: by the event's old name, where a browser knows it.
 */
const measuredElements = '[style*=safe-area-inset]';

/** Gives the app's window its place on the screen, and tells what the system's bars cover of it. */
export function fitWindow(device: Device) {
  const page = document.documentElement;
  device.subscribe(({ windowMode, isKeyboardOpen }) => {
    const isBetweenBars = windowMode === 'betweenBars';
    const top = isBetweenBars ? systemBars.top : 0;
    const bottom = isBetweenBars ? systemBars.bottom + (isKeyboardOpen ? keyboardHeightOn(innerHeight) : 0) : 0;
    page.style.marginTop = `${top}px`;
    page.style.height = `calc(100% - ${top + bottom}px)`;
    page.style.setProperty('--inset-top', `${systemBars.top - top}px`);
    page.style.setProperty('--inset-bottom', isBetweenBars ? '0px' : `${systemBars.bottom}px`);
    // What is fixed stays within the window.
    document.body.style.transform = isBetweenBars ? 'translate(0)' : '';
    for (const element of document.querySelectorAll(measuredElements))
      element.dispatchEvent(new Event('webkitTransitionEnd'));
  });
}
