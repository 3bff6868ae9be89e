import type { ReactElement } from 'react';
import { SpacerCell } from '#/design-system/shared/lists/SpacerCell';
import { ListOptions } from '../listOptions/ListOptions';
import { ViewRacingBets } from '../listOptions/ViewRacingBets';
import type { BetLegRow, MyBetsRow } from '../model/rows/rowTypes';
import { SavedBetDetailsCellRevamp } from '../saved/SavedBetDetailsCellRevamp';
import { DefaultBet } from './DefaultBet';
import { BetDetailsCell } from './details/BetDetailsCell';
import { WinnerBanner } from './outcome/WinnerBanner';
import { StraightBet } from './StraightBet';
import { BetLeg } from './withLegs/BetLeg';
import { MultiLegBetContainer } from './withLegs/MultiLegBetContainer';
import { SGPBet } from './withLegs/SGPBet';

/**
 * Draws a row of a list of bets. Rows of one kind use each other's views again: most of what a list costs while it
 * scrolls is to build new ones. A key keeps what one row has opened, or loaded, from the next.
 */
export function myBetsRowRender(row: MyBetsRow | BetLegRow): ReactElement | null {
  switch (row.kind) {
    case 'WinnerBannerRow':
      return <WinnerBanner key={row.key} row={row} />;
    case 'StraightBetRow':
      return <StraightBet key={row.key} row={row} />;
    case 'ParlayBetRow':
      return <MultiLegBetContainer header={row.parlayBetHeader} />;
    case 'RoundRobinBetRow':
    case 'TeaserRow':
    case 'SGPMultiBetRow':
      return <MultiLegBetContainer header={row.betHeader} />;
    case 'SGPBetRow':
      return <SGPBet key={row.key} row={row} />;
    case 'GenericBetLegRow':
    case 'SGPBetLegRow':
      return <BetLeg leg={row} />;
    case 'BetDefaultRow':
      return <DefaultBet key={row.key} row={row} />;
    case 'BetDetailsRow':
      if (row.isSaved) return <SavedBetDetailsCellRevamp key={row.key} row={row} />;
      return <BetDetailsCell row={row} />;
    case 'SpaceRow':
      return <SpacerCell />;
    case 'StateSelectionRow':
      return <ListOptions key={row.key} />;
    case 'ViewRacingBetsRow':
      return <ViewRacingBets key={row.key} />;
  }
}
