import type { ReactNode } from 'react';
import { BottomShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import { Row } from '#/design-system/sportsbook/layout/Row';

/** The foot of a saved bet's card, with its buttons side by side. */
export function SavedBetFooter({ children }: { children: ReactNode }) {
  return (
    <BottomShadowCell
      marginX="screenEdgeHalf"
      backgroundColor="cardHighlight"
      borderTopWidth={1}
      padding="siblingSpace"
    >
      <Row gap="siblingSpace">{children}</Row>
    </BottomShadowCell>
  );
}
