import type { SGPBetRow, SGPMultiBetRow } from '../../model/rows/rowTypes';
import { BetLegs } from './BetLegs';
import { MultiLegBetContainer } from './MultiLegBetContainer';
import { SGPBet } from './SGPBet';

const drawSameGame = (row: SGPBetRow) => <SGPBet key={row.key} row={row} renderAsLeg />;

/** Same game parlays and other selections in one bet. */
export const SGPMulti = ({ betHeader, betLegs }: Pick<SGPMultiBetRow, 'betHeader' | 'betLegs'>) => (
  <MultiLegBetContainer header={betHeader} betLegs={<BetLegs legs={betLegs} drawSameGame={drawSameGame} />} />
);
