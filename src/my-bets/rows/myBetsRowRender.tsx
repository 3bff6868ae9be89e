import type { ReactElement } from 'react';
import { SpacerCell } from '#/design-system/shared/lists/SpacerCell';
import { BetTracking } from '../lockScreen/BetTracking';
import type { MyBetsRow } from '../model/rows/rowTypes';
import { ListOptions } from '../listOptions/ListOptions';
import { ViewRacingBets } from '../listOptions/ViewRacingBets';
import { SavedBetDetailsCellRevamp } from '../saved/SavedBetDetailsCellRevamp';
import { BetDetailsCell } from './details/BetDetailsCell';
import { DefaultBet } from './DefaultBet';
import { GenericBetWithLegs } from './withLegs/GenericBetWithLegs';
import { SGPBet } from './withLegs/SGPBet';
import { SGPMulti } from './withLegs/SGPMulti';
import { StraightBet } from './StraightBet';
import { WinnerBanner } from './outcome/WinnerBanner';

/** Draws a row of a list of bets. Rows share their views: the key keeps what one bet has opened from the next. */
export function myBetsRowRender(row: MyBetsRow): ReactElement | null {
  switch (row.kind) {
    case 'WinnerBannerRow':
      return <WinnerBanner key={row.key} row={row} />;
    case 'StraightBetRow':
      return (
        <BetTracking key={row.key} row={row}>
          <StraightBet row={row} />
        </BetTracking>
      );
    case 'ParlayBetRow':
      return <GenericBetWithLegs key={row.key} header={row.parlayBetHeader} legs={row.parlayBetLegs} />;
    case 'RoundRobinBetRow':
    case 'TeaserRow':
      return <GenericBetWithLegs key={row.key} header={row.betHeader} legs={row.betLegs} />;
    case 'SGPBetRow':
      return (
        <BetTracking key={row.key} row={row}>
          <SGPBet row={row} />
        </BetTracking>
      );
    case 'SGPMultiBetRow':
      return <SGPMulti key={row.key} betHeader={row.betHeader} betLegs={row.betLegs} />;
    case 'BetDefaultRow':
      return <DefaultBet key={row.key} row={row} />;
    case 'BetDetailsRow':
      if (row.isSaved) return <SavedBetDetailsCellRevamp key={row.key} row={row} />;
      return <BetDetailsCell key={row.key} row={row} />;
    case 'SpaceRow':
      return <SpacerCell key={row.key} />;
    case 'StateSelectionRow':
      return <ListOptions key={row.key} />;
    case 'ViewRacingBetsRow':
      return <ViewRacingBets key={row.key} />;
  }
}
