import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { holdFocus } from '../../layers/holdFocus';
import type { CoveredView as PhoneView } from './CoveredView';

/** In a browser the keyboard's focus must stay out of it, too, and comes back to where it was. */
export function CoveredView({ isCovered, children }: ComponentProps<typeof PhoneView>) {
  const giveFocusBack = useRef(() => {});
  useLayoutEffect(() => {
    // Not in a clean-up: behind that, React puts the focus where it was while the sheet went.
    if (isCovered) giveFocusBack.current = holdFocus();
    else giveFocusBack.current();
  }, [isCovered]);
  return (
    <div inert={isCovered} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
      {children}
    </div>
  );
}
