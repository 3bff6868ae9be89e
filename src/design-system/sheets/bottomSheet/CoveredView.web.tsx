import type { ComponentProps } from 'react';
import type { CoveredView as PhoneView } from './CoveredView';

/** In a browser the keyboard's focus must stay out of it too. */
export const CoveredView = ({ isCovered, children }: ComponentProps<typeof PhoneView>) => (
  <div inert={isCovered} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
    {children}
  </div>
);
