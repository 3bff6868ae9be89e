import { type ReactNode, use } from 'react';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import type { BetLegRow, SGPBetRow } from '../../model/rows/rowTypes';
import { UnavailableSelections } from '../UnavailableSelections';
import { SavedLegRemovalContext } from '../../saved/SavedLegRemoval';
import { BetLeg } from './BetLeg';
import { MyBetsSavedSkeleton } from '../MyBetsSavedSkeleton';

type Leg = BetLegRow | SGPBetRow;

const isUnavailable = (leg: Leg): leg is BetLegRow =>
  leg.kind !== 'SGPBetRow' && leg.result === MyBetResult.UNAVAILABLE;

interface BetLegsProps {
  legs: readonly Leg[];
  /** The bet tells of the event that all its legs share. */
  isOfSharedEvent?: boolean;
  /** Of a bet that holds same game parlays. */
  drawSameGame?: (row: SGPBetRow) => ReactNode;
}

/** The legs of a bet. Those of a saved bet that can't be bet on any more stand apart, below a warning. */
export function BetLegs({ legs, isOfSharedEvent, drawSameGame }: BetLegsProps) {
  const isDeleting = use(SavedLegRemovalContext)?.isDeleting;
  function draw(leg: Leg) {
    if (isDeleting) return <MyBetsSavedSkeleton key={leg.key} />;
    if (leg.kind === 'SGPBetRow') return drawSameGame?.(leg);
    return <BetLeg key={leg.key} leg={leg} isOfSharedEvent={isOfSharedEvent} />;
  }
  const unavailable = legs.filter(isUnavailable);
  const last = unavailable.length - 1;
  return (
    <>
      {legs.filter((leg) => !isUnavailable(leg)).map(draw)}
      {unavailable.length > 0 && <UnavailableSelections />}
      {unavailable.map((leg, index) => draw({ ...leg, isFirstLeg: index === 0, isLastLeg: index === last }))}
    </>
  );
}
