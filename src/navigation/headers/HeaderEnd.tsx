import type { ReactNode } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';

/** The right end of a screen's header, which reaches to the very edge of the window by itself. */
export function HeaderEnd({ children }: { children: ReactNode }) {
  return (
    <Row alignChildren="center" contentPosition="center" paddingRight="screenEdge">
      {children}
    </Row>
  );
}
