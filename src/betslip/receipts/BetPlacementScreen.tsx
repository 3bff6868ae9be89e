import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { setCurrentProductThunk } from '#/casino/product/setCurrentProductThunk';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { BetSlipReceiptContainer } from './BetSlipReceiptContainer';
import { PlaceBetProgressView } from './PlaceBetProgressView';

/** Covers the betslip from the press on the button until the customer knows how it ended. */
export default function BetPlacementScreen() {
  const { router } = useDependencies();
  const dispatch = useStoreDispatch();
  const routeKey = useScreenRouteKey();
  const status = useStateSelector(getPlacingBetStatus);
  const isOver = status.type === 'NotPlacingBet';

  useEffect(() => {
    if (!isOver) return;
    dispatch(setCurrentProductThunk(Product.SB));
    // The button that ended a refusal may have opened another screen on top: that one stays.
    router.closeScreen(routeKey);
  }, [isOver, dispatch, router, routeKey]);

  // A bet on its way can't be called back, and a receipt has its own ways on.
  useEffect(() => {
    if (!isAndroidDevice) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, []);

  // A refusal is told by a dialog over the betslip.
  if (status.type === 'Error') return null;
  return (
    <Column fill backgroundColor="modal">
      {status.type === 'PlacingBet' && <PlaceBetProgressView />}
      {status.type === 'Success' && (
        <BetSlipReceiptContainer receiptScreen={status.receiptScreen} unplacedBets={status.unplacedBets} />
      )}
    </Column>
  );
}
