import type { ReactNode } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

interface FooterSectionProps {
  children: ReactNode;
  paddingX?: Space;
  paddingY?: Space;
  includeBorder?: boolean;
}

/** A band of the footer, with a line above it. */
export function FooterSection({ includeBorder = true, ...props }: FooterSectionProps) {
  return (
    <Row {...props} backgroundColor="cardHighlight" borderTopWidth={includeBorder ? 1 : 0} borderTopColor="default" />
  );
}
