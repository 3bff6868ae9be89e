import type { ReactNode } from 'react';

/** Puts its children into a web page's document head; a phone has none. */
export function DocHeadInjector(_props: { children: ReactNode }) {
  return null;
}
