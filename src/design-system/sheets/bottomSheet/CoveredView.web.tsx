import { type ComponentProps, useLayoutEffect } from 'react';
import type { CoveredView as PhoneView } from './CoveredView';

/** In a browser the keyboard's focus must stay out of it, too, and comes back to where it was. */
export function CoveredView({ isCovered, children }: ComponentProps<typeof PhoneView>) {
  useLayoutEffect(() => {
    if (!isCovered) return undefined;
    const before = document.activeElement;
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isCovered]);
  return (
    <div inert={isCovered} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
      {children}
    </div>
  );
}
