import { useEffect, useRef, useState } from 'react';
import { BetModule } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { SelectionType } from '#/markets/selections/addToBetslipHelper';
import { addToBetslipThunk } from '#/markets/selections/addToBetslipThunk';
import { awaitVisitAfterBet, openAtNewBet } from '#/my-bets/model/openAtNewBet';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useWhenLeft } from '#/navigation/router/useWhenLeft';
import { useStateSelector } from '#/store/useStateSelector';
import { betslipActions, clearPlacedSelections } from '../model/betslipSlice';
import type { ReceiptScreen } from '../model/receipts/receiptModel';
import { countReusableSelections } from '../model/selectors/betslipSelectors';
import { getSingleBets } from '../model/selectors/mainSelectors';
import { BetSlipReceipt } from './BetSlipReceipt';
import { clearAndCloseBetSlip } from '../deletion/clearAndCloseBetSlip';

interface BetSlipReceiptContainerProps {
  receiptScreen: ReceiptScreen;
  unplacedBets?: number;
}

/** The receipt, and what becomes of the betslip after it. */
export function BetSlipReceiptContainer({ receiptScreen, unplacedBets }: BetSlipReceiptContainerProps) {
  const { store } = useDependencies();
  const { dispatch } = store;
  const { navigate } = useNavigation();
  const [show, setShow] = useState(true);
  const reusableSelections = useStateSelector(countReusableSelections);
  // While the receipt closes nothing moves.
  const [reusableAtEnd, keepReusable] = useState<number>();
  const singleBets = useStateSelector(getSingleBets);
  const isNewAnalyticsOn = useFeatureFlag(Flag.ZEP_ENABLE_NEW_BET_ANALYTICS);

  useEffect(() => dispatch(awaitVisitAfterBet()), [dispatch]);

  const isFinished = useRef(false);
  // Whichever way the customer leaves: until then no other bet can be placed. A link or a message leads away, too: the
  // bets that are placed must not stay behind with their wagers, one press from being placed again.
  useWhenLeft(() => {
    const { betslip } = store.getState();
    // The selections are used again, or their customer has gone.
    if (betslip.placingBetStatus.type !== 'Success') return;
    if (!isFinished.current) dispatch(clearPlacedSelections(betslip));
    dispatch(betslipActions.resetPlacingBetStatus());
  });

  function leave() {
    isFinished.current = true;
    keepReusable(reusableSelections);
    setShow(false);
  }
  function reuse() {
    leave();
    if (!isNewAnalyticsOn) return void dispatch(betslipActions.retainSelections());
    dispatch(
      addToBetslipThunk({
        analyticsModule: BetModule.BETSLIP,
        selections: singleBets.flatMap(({ legs: [leg] }) => leg ?? []),
        selectionType: SelectionType.RETAIN_SELECTIONS,
        eventLabel: 're-used_selections',
      }),
    );
  }
  function finish() {
    leave();
    dispatch(clearAndCloseBetSlip(false));
  }
  function showMyBets() {
    finish();
    dispatch(openAtNewBet());
    navigate(RouteNames.MY_BETS);
  }
  return (
    <AnimatableView isVisible={show} translateY={40} style={{ flex: 1 }}>
      <BetSlipReceipt
        receiptScreen={receiptScreen}
        unplacedBets={unplacedBets}
        reusableSelections={reusableAtEnd ?? reusableSelections}
        retainSelectionsAction={reuse}
        doneAction={finish}
        showMyBets={showMyBets}
      />
    </AnimatableView>
  );
}
