import type { ReactNode } from 'react';
import type { BuilderCardProps } from '../cardProps';
import { Period } from '../periods/Period';
import { CardWithOptions } from './CardWithOptions';

interface CardWithPeriodProps extends Omit<BuilderCardProps, 'eventId'> {
  /** Its choices can't be had. */
  isErrored: boolean;
  onSelectPeriod(periodId: string): void;
  /** Of content that reaches to the screen's edges. */
  paddingX?: 0;
  children: ReactNode;
}

/** The frame of a card that the content service has laid out for one part of the game. */
export const CardWithPeriod = ({ card, meta, isErrored, onSelectPeriod, ...frame }: CardWithPeriodProps) => (
  <CardWithOptions
    {...frame}
    title={card.title}
    error={isErrored ? QVLocalisedString('obp.cardError.v2.generic') : undefined}
    options={
      card.selectedOptions?.periods?.length ? <Period card={card} meta={meta} onSelect={onSelectPeriod} /> : null
    }
  />
);
