/*
 * Maps a row built by roundRobinItems to the component that draws it, switching on the item's
 * type. Items carry little more than ids and flags, and the components that need more are given
 * those to look it up.
 */
import type { ReactElement } from 'react';
import { SectionSpace } from '#/design-system/shared/lists/SectionSpace';
import { RowDivider } from '#/design-system/sportsbook';
import { WarningBox } from '../../notices/WarningBox';
import { BonusFundsSwitch } from '../../rewards/bonusFunds/BonusFundsSwitch';
import { BetslipGeolocationMessage } from '../../notices/BetslipGeolocationMessage';
import { VM } from '../../screen/sections/VM';
import { RoundRobinBet } from './RoundRobinBet';
import type { RoundRobinItem } from './roundRobinItems';
import { RoundRobinParlayCell } from './RoundRobinParlayCell';
import { RoundRobinSelection } from './RoundRobinSelection';
import { RoundRobinSkeleton } from './RoundRobinSkeleton';

/** Draws a row of the round robins. */
export function itemRenderer(item: RoundRobinItem): ReactElement {
  // There is no default case: with strict null checks, a new item type without a case here fails
  // to compile, because the function could then return undefined.
  switch (item.type) {
    case VM.LocationCheck:
      return <BetslipGeolocationMessage />;
    case VM.BonusFunds:
      return <BonusFundsSwitch />;
    case VM.QualificationMessage:
      return <WarningBox isError text={QVLocalisedString('betSlipContainer.roundRobin.warningViewMessage')} />;
    case VM.Selection: {
      // What remains after the type is spread as props, so the field names of a Selection item
      // must match those of RoundRobinSelectionProps.
      const { type: _type, ...selection } = item;
      return <RoundRobinSelection {...selection} />;
    }
    case VM.RRBet:
      return <RoundRobinBet betType={item.betType} isLast={item.isLast} />;
    // Both kinds of single-line bet share a cell, and the item's type alone tells it whether games
    // repeat. The cell sets isLast itself.
    case VM.SGPMultiples:
    case VM.Parlay:
      return <RoundRobinParlayCell betType={item.betType} hasSameGames={item.type === VM.SGPMultiples} />;
    case VM.BetSkeleton:
      return <RoundRobinSkeleton />;
    case VM.SectionSpace:
      return (
        <>
          <SectionSpace />
          <RowDivider fullWidth />
        </>
      );
  }
}
