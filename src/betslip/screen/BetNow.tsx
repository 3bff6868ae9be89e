/*
 * Works out from the store's state what the bet button says and whether it may be pressed, and
 * draws that button above the lower edge of the screen. One function of the state decides both,
 * and the component asks it twice: while drawing, and again at the press, against the state of
 * that moment. A press runs in a fixed order: the amounts are flushed, the state is checked, and
 * then the message that places the bets is dispatched.
 */
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { wagerFormatter } from '#/store/maths/money';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetNowSource } from '../model/betNowSource';
import { placeBet } from '../model/placeBetMessage';
import { flushAmounts } from '../wager/useAmountText';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import {
  getAdditionalFundsRequired,
  getBetsHaveChangesToAccept,
  getFormattedTotalToWin,
  getTotalWagerAmount,
  getWageredBetCount,
  isBetSlipValid,
  isMaxPayoutExceeded,
} from '../model/selectors/mainSelectors';

/** What a press on the button does now, in words; without `canPress` it does nothing. */
export function describeBetNow(state: RootState): { text: string; subText?: string; canPress: boolean } {
  // Without a login the button stays pressable whatever is on the betslip, and the press
  // dispatches the same message as a bet does. This component has no login step of its own.
  if (!isLoggedIn(state)) return { text: QVLocalisedString('betNow.loginToBet'), canPress: true };
  const quantity = getWageredBetCount(state);
  if (quantity === 0) return { text: QVLocalisedString('betNow.enterWagerToBet'), canPress: false };
  const totalWager = wagerFormatter(getTotalWagerAmount(state));
  const subText = QVLocalisedString('betNow.subtitle.toWin', { totalToWin: getFormattedTotalToWin(state) });
  // Shared by the three wordings below: missing funds or changed bets alter the text but do not
  // disable the button.
  const canPress = isBetSlipValid(state) && !isMaxPayoutExceeded(state);
  const params = { totalWager, wageredBetCount: quantity };
  // Funds are asked about before changes, so a betslip with both shows the deposit text, and the
  // text about accepting follows once no more funds are required.
  if (getAdditionalFundsRequired(state) > 0) {
    const text = QVLocalisedString({ quantity, one: 'betNow.depositToBet.one', other: 'betNow.depositToBet.other' });
    return { text, subText, canPress };
  }
  if (getBetsHaveChangesToAccept(state)) {
    const text = QVLocalisedString({ quantity, one: 'betNow.acceptToBet.one', other: 'betNow.acceptToBet.other' });
    return { text, subText, canPress };
  }
  const text = QVLocalisedString({ quantity, one: 'betNow.placeBet.one', other: 'betNow.placeBet.other' }, params);
  return { text, subText, canPress };
}

/** Places all bets of the betslip that have a wager. */
export function BetNow() {
  const dispatch = useStoreDispatch();
  const { store } = useDependencies();
  const { bottom } = useSafeInsets();
  // describeBetNow builds a new object at each call, so its fields are selected one by one: equal
  // strings and booleans count as unchanged, a new object would not.
  const text = useStateSelector((state) => describeBetNow(state).text);
  const subText = useStateSelector((state) => describeBetNow(state).subText);
  const canPress = useStateSelector((state) => describeBetNow(state).canPress);
  const isWaiting = useStateSelector((state) => getPlacingBetStatus(state).type === 'AwaitingPrice');
  function press() {
    // What the fields show is what is bet.
    flushAmounts();
    // Reads the store again because the canPress of the last drawing may be older than the amounts
    // just flushed.
    if (describeBetNow(store.getState()).canPress) dispatch(placeBet(BetNowSource.MAIN_BETSLIP));
  }
  return (
    <Column
      backgroundColor="content"
      paddingX="screenEdge"
      paddingTop="small"
      paddingBottom={bottom + 8}
      shadow={{ orientation: 'up', blur: 4 }}
    >
      <Button
        type="primary"
        width="100%"
        minHeight={52}
        marginLeft={0}
        marginRight={0}
        text={isWaiting ? QVLocalisedString('betSlipContainer.progressView.FetchingBetData.title') : text}
        subText={subText}
        disabled={!canPress || isWaiting}
        onInteraction={press}
      />
    </Column>
  );
}
