import type { BetLegRow } from '../../model/rows/rowTypes';
import { BetLegs } from './BetLegs';
import { MultiLegBetContainer, type MultiLegBetContainerProps } from './MultiLegBetContainer';

interface GenericBetWithLegsProps extends Omit<MultiLegBetContainerProps, 'betLegs'> {
  legs: readonly BetLegRow[];
  isOfSharedEvent?: boolean;
}

/** Any bet with legs: with the event that they share, a same game parlay. */
export const GenericBetWithLegs = ({ legs, isOfSharedEvent, ...bet }: GenericBetWithLegsProps) => (
  <MultiLegBetContainer {...bet} betLegs={<BetLegs legs={legs} isOfSharedEvent={isOfSharedEvent} />} />
);
