import type { Shell } from '../modules/shell.ts';

/** The phone on the page `screen.html`: the panel beside it and the walks through the app reach it as `window.phone`. */
export interface BrowserPhone {
  shell: Shell;
  /** Addresses outside this machine that the app asked for. */
  refusedAddresses: readonly string[];
}

declare global {
  interface Window {
    phone?: BrowserPhone;
  }
}

/** Told to the page around the phone each time the phone starts. */
export const phoneStarted = 'phone-started';
