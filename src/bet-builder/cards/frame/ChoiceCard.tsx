import type { ReactNode } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { CardContainer } from './CardContainer';
import { Title } from './Title';

interface ChoiceCardProps {
  title: string | undefined;
  /** What went wrong. */
  error?: string;
  /** What the customer can change about the card: period, team. */
  options: ReactNode;
  optionsGap?: 'smaller' | 'siblingSpace';
  /** The choices, side by side. */
  children: ReactNode;
}

/** A card with a few large choices. */
export const ChoiceCard = ({ title, error, options, optionsGap = 'smaller', children }: ChoiceCardProps) => (
  <CardContainer error={error}>
    <Title title={title} />
    <Row gap={optionsGap} marginBottom="small" alignChildren="center" contentPosition="center" flexWrap="wrap">
      {options}
    </Row>
    <Row gap="smaller" width="100%">
      {children}
    </Row>
  </CardContainer>
);
