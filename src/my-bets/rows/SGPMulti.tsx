import type { SGPMultiBetRow } from '../model/rows/rowTypes';
import { BetLeg } from './BetLeg';
import { MultiLegBetContainer } from './MultiLegBetContainer';
import { SGPBet } from './SGPBet';

/** Same game parlays and other selections in one bet. */
export const SGPMulti = ({ betHeader, betLegs }: Pick<SGPMultiBetRow, 'betHeader' | 'betLegs'>) => (
  <MultiLegBetContainer
    header={betHeader}
    betLegs={betLegs.map((leg) =>
      leg.kind === 'SGPBetRow' ? <SGPBet key={leg.key} row={leg} renderAsLeg /> : <BetLeg key={leg.key} leg={leg} />,
    )}
  />
);
