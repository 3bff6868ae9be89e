import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { isWeb } from '#/config/platform/platformChecks';

/** Puts its children into the document head. The phone in the browser draws none either: it plays a phone. */
export function DocHeadInjector({ children }: { children: ReactNode }) {
  return isWeb ? createPortal(children, document.head) : null;
}
