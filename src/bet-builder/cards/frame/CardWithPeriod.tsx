import type { ReactNode } from 'react';
import type { SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import type { BuilderCardProps } from '../cardProps';
import { Period } from '../periods/Period';
import { CardWithOptions } from './CardWithOptions';

interface CardWithPeriodProps extends BuilderCardProps {
  /** Its choices can't be had. */
  isErrored: boolean;
  changeOptions(options: SelectedOptions): void;
  /** Of content that reaches to the screen's edges. */
  paddingX?: 0;
  children: ReactNode;
}

/** The frame of a card that the content service has laid out for one part of the game. */
export const CardWithPeriod = ({ card, meta, isErrored, changeOptions, ...frame }: CardWithPeriodProps) => (
  <CardWithOptions
    renderType={frame.renderType}
    paddingX={frame.paddingX}
    title={card.title}
    error={isErrored ? QVLocalisedString('obp.cardError.v2.generic') : undefined}
    options={
      card.selectedOptions?.periods?.length ? (
        <Period card={card} meta={meta} onSelect={(periodId) => changeOptions({ periods: [periodId] })} />
      ) : null
    }
  >
    {frame.children}
  </CardWithOptions>
);
