/*
 * Puts the round robin view together as one list above a fixed footer. A selector supplies typed
 * items, `itemRenderer` turns an item into its component, and `ListOverFooter` lays out the
 * result. The components are given little more than a bet type or a selection's fields. Without
 * selections, the empty view replaces both the list and the footer.
 */
import type { ReactElement } from 'react';
import { SectionSpace } from '#/design-system/shared/lists/SectionSpace';
import { RowDivider, SkeletonAnimatableView } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { EmptyBetslip } from '../../frame/EmptyBetslip';
import { BetNowSource } from '../../model/betNowSource';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';
import { AcceptOddsChanges } from '../../notices/AcceptOddsChanges';
import { BetslipGeolocationMessage } from '../../notices/BetslipGeolocationMessage';
import { BetslipNotice } from '../../notices/BetslipNotice';
import { MoneyNotice } from '../../notices/MoneyNotice';
import { WarningBox } from '../../notices/WarningBox';
import { BetNow } from '../../placeButton/BetNow';
import { BonusFundsSwitch } from '../../rewards/bonusFunds/BonusFundsSwitch';
import { VM } from '../../screen/sections/VM';
import { BetSkeleton } from '../frame/BetSkeleton';
import { ListOverFooter } from '../frame/ListOverFooter';
import { BetNowButtonRoundRobin } from './BetNowButtonRoundRobin';
import { RoundRobinBet } from './RoundRobinBet';
import { getRoundRobinListItems, keyExtractor, type RoundRobinItem } from './roundRobinItems';
import { RoundRobinParlayCell } from './RoundRobinParlayCell';
import { RoundRobinSelection } from './RoundRobinSelection';

/** The bets before their first price. */
const RoundRobinSkeleton = () => (
  <SkeletonAnimatableView>
    <Column backgroundColor="content">
      <BetSkeleton />
      <RowDivider />
      <BetSkeleton />
    </Column>
    <RowDivider fullWidth />
  </SkeletonAnimatableView>
);

/** Draws a row of the round robins. */
function itemRenderer(item: RoundRobinItem): ReactElement {
  // There is no default on purpose of the types: with strict null checks, an item type without a
  // case fails to compile, because the function must return an element.
  switch (item.type) {
    case VM.LocationCheck:
      return <BetslipGeolocationMessage />;
    case VM.BonusFunds:
      return <BonusFundsSwitch />;
    case VM.QualificationMessage:
      return <WarningBox isError text={QVLocalisedString('betSlipContainer.roundRobin.warningViewMessage')} />;
    case VM.Selection: {
      // The type has done its work in the switch and is no prop; the remaining fields go on as
      // they are, so a field added to the item reaches the component too.
      const { type: _type, ...selection } = item;
      return <RoundRobinSelection {...selection} />;
    }
    case VM.RRBet:
      return <RoundRobinBet betType={item.betType} isLast={item.isLast} />;
    // Both kinds of parlay share a cell: `hasSameGames` is true for SGPMultiples and false for
    // Parlay.
    case VM.SGPMultiples:
    case VM.Parlay:
      return <RoundRobinParlayCell betType={item.betType} hasSameGames={item.type === VM.SGPMultiples} />;
    // A single item stands for the whole placeholder, which draws two bets and their dividers.
    case VM.BetSkeleton:
      return <RoundRobinSkeleton />;
    case VM.SectionSpace:
      return (
        <>
          <SectionSpace />
          {item.hasLine && <RowDivider fullWidth />}
        </>
      );
  }
}

/**
 * The button's definition is used twice: called with the state for the charge in the money notice,
 * and handed to `BetNow` for the button. Both therefore rest on the same source.
 */
const Footer = () => (
  <>
    <BetslipNotice />
    <MoneyNotice text={useStateSelector((state) => BetNowButtonRoundRobin(state).charge)} />
    <AcceptOddsChanges hideOddsChangeBar />
    <BetNow source={BetNowSource.ROUND_ROBIN} getButton={BetNowButtonRoundRobin} />
  </>
);

/** Which selections take part, the bets that they make, and the button that places them. */
export function RoundRobinBody() {
  const items = useStateSelector(getRoundRobinListItems);
  // Counts selections instead of items, because rows such as the location message or a space are
  // not selections.
  const isEmpty = useStateSelector(getNumberOfSelectionsInBetslip) === 0;
  // Returns after both selectors have run, so the order of hooks holds when the last selection
  // goes.
  if (isEmpty) return <EmptyBetslip view="roundRobin" />;
  return (
    <ListOverFooter
      items={items}
      keyExtractor={keyExtractor}
      itemRenderer={itemRenderer}
      nativeInitialNumToRender={50}
      footer={<Footer />}
    />
  );
}
