import { useEffect, useRef, useState } from 'react';
import { OBP_SOURCE } from '#/analytics/bets';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { awaitVisitAfterBet, openAtNewBet } from '#/my-bets/model/openAtNewBet';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useWhenLeft } from '#/navigation/router/useWhenLeft';
import { logRetainSelectionsThunk } from '../analytics/selectionEvents';
import { obpActions } from '../model/obpSlice';
import type { PlacedObpBets } from '../model/obpState';
import type { ObpReceiptScreen } from '../model/receipts/receiptScreen';
import { countReusableChoices, getStoreKey } from '../model/selectors/betslipSelectors';
import { getCombinationQuoteThunk } from '../quotes/getCombinationQuote';
import { BetReceipt } from './BetReceipt';
import { useReceiptProps } from './useReceiptProps';

type BetReceiptProps = Parameters<typeof BetReceipt>[0];

const KnownReceipt = ({ receipt, ...props }: { receipt: ObpReceiptScreen } & BetReceiptProps) => (
  <BetReceipt {...props} {...useReceiptProps(receipt)} />
);

/** The receipt, and what becomes of the selections after it. */
export function BetReceiptContainer({ receiptScreen, unplacedBets }: PlacedObpBets) {
  const { store, router } = useDependencies();
  const { dispatch } = store;
  const { navigate } = useNavigation();
  const insets = useSafeInsets();
  const [isShown, setIsShown] = useState(true);
  // As the receipt opens: while it closes nothing moves.
  const [reusableSelections] = useState(() => countReusableChoices(store.getState()));

  useEffect(() => dispatch(awaitVisitAfterBet()), [dispatch]);

  const isReused = useRef(false);
  // Whichever way the customer leaves, also by a link: what is placed must not stay one press from being placed again.
  useWhenLeft(() => {
    if (isReused.current) return;
    dispatch(obpActions.clearPlacedChoices());
    dispatch(obpActions.notPlacingObpBet());
    // After a receipt that came late there may be others.
    void dispatch(getCombinationQuoteThunk());
  });

  function reuse() {
    isReused.current = true;
    setIsShown(false);
    dispatch(obpActions.notPlacingObpBet());
    dispatch(logRetainSelectionsThunk({ receiptScreen, source: OBP_SOURCE.BETSLIP }));
    // The reference is spent, and so may be a bonus bet.
    dispatch(obpActions.setQuotedSelection({ storeKey: getStoreKey(store.getState()) ?? '', choiceIds: undefined }));
    void dispatch(getCombinationQuoteThunk());
  }
  function finish() {
    setIsShown(false);
    // The betslip that the bets come from is empty now: nobody wants to return to it.
    router.leaveBetslip();
  }
  function showMyBets() {
    finish();
    dispatch(openAtNewBet());
    navigate(RouteNames.MY_BETS);
  }
  const props = {
    unplacedBets,
    reusableSelections,
    safeInsetTop: insets.top,
    safeInsetBottom: insets.bottom,
    retainSelectionsAction: reuse,
    doneAction: finish,
    showMyBets,
  };
  return (
    <AnimatableView isVisible={isShown} translateY={40} style={{ flex: 1 }}>
      {receiptScreen ? <KnownReceipt {...props} receipt={receiptScreen} /> : <BetReceipt {...props} />}
    </AnimatableView>
  );
}
