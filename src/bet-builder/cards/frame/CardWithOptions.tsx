import type { ReactNode } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { CardContainer } from './CardContainer';
import { Title } from './Title';

/** A group or a screen of its own has a frame and a title already. */
const frameless = { hasBorder: false, marginY: 0, paddingTop: 0, paddingBottom: 0 } as const;

interface CardWithOptionsProps {
  title: string | undefined;
  renderType?: 'card' | 'cardGroup' | 'modal';
  /** What went wrong. */
  error?: string;
  /** What the customer can change about the whole card. On a screen of its own it stays as it is. */
  options?: ReactNode;
  /** Of content that reaches to the screen's edges. */
  paddingX?: 0;
  children: ReactNode;
}

/** A card about players, by itself, in a group or on a screen of its own. */
export function CardWithOptions(props: CardWithOptionsProps) {
  const { title, renderType = 'card', error, options, paddingX, children } = props;
  return (
    <CardContainer
      {...(renderType !== 'card' && frameless)}
      {...(renderType === 'modal' && { paddingTop: 'screenEdge', paddingBottom: 'small' })}
      {...(paddingX !== undefined && { paddingX })}
      error={error}
    >
      {renderType === 'card' && <Title title={title} />}
      {renderType !== 'modal' && options ? <Row marginBottom="small">{options}</Row> : null}
      {children}
    </CardContainer>
  );
}
