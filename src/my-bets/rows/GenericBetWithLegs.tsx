import type { BetLegRow } from '../model/rows/rowTypes';
import { BetLeg } from './BetLeg';
import { MultiLegBetContainer, type MultiLegBetContainerProps } from './MultiLegBetContainer';

interface GenericBetWithLegsProps extends Omit<MultiLegBetContainerProps, 'betLegs'> {
  legs: readonly BetLegRow[];
  isOfSharedEvent?: boolean;
}

/** Parlays, round robins and teasers; with the event that they share, same game parlays. */
export const GenericBetWithLegs = ({ legs, isOfSharedEvent, ...bet }: GenericBetWithLegsProps) => (
  <MultiLegBetContainer
    {...bet}
    betLegs={legs.map((leg) => (
      <BetLeg key={leg.key} leg={leg} isOfSharedEvent={isOfSharedEvent} />
    ))}
  />
);
