import type { ReactNode } from 'react';
import { Box } from './Box';

interface StickyBoxProps {
  /** Where its top stays while the page scrolls on. */
  stickyTopPosition?: number;
  zIndex?: number;
  children?: ReactNode;
}

/** Stays in sight once a web page has been scrolled to it. On the phone the lists have sticky rows of their own. */
export function StickyBox({ stickyTopPosition = 0, ...props }: StickyBoxProps) {
  return <Box {...props} sticky top={stickyTopPosition} />;
}
