import type { ReactNode } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BuilderCardProps } from '../cardProps';
import { Period } from '../periods/Period';
import { CardContainer } from './CardContainer';
import { Title } from './Title';

/** A group or a screen of its own has a frame and a title already. */
const frameless = { hasBorder: false, marginY: 0, paddingTop: 0, paddingBottom: 0 } as const;

interface CardWithPeriodProps extends Omit<BuilderCardProps, 'eventId'> {
  /** Its choices can't be had. */
  isErrored: boolean;
  onSelectPeriod(periodId: string): void;
  /** Of content that reaches to the screen's edges. */
  paddingX?: 0;
  children: ReactNode;
}

/** The frame of a card on one part of the game, which the customer chooses above its content. */
export function CardWithPeriod(props: CardWithPeriodProps) {
  const { card, meta, renderType = 'card', isErrored, onSelectPeriod, paddingX, children } = props;
  return (
    <CardContainer
      {...(renderType !== 'card' && frameless)}
      {...(paddingX !== undefined && { paddingX })}
      error={isErrored ? QVLocalisedString('obp.cardError.v2.generic') : undefined}
    >
      {renderType === 'card' && <Title title={card.title} cardType={card.type} />}
      {renderType !== 'modal' && card.selectedOptions?.periods?.length ? (
        <Row marginBottom="small">
          <Period card={card} meta={meta} onSelect={onSelectPeriod} />
        </Row>
      ) : null}
      {children}
    </CardContainer>
  );
}
