import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { hasNetwork } from '#/navigation/model/appStateSlice';
import { dollarFormatter } from '#/store/maths/money';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getCashoutExpiry, getCashoutQuoteValue, isCashoutAwaited } from '../model/cashoutSelectors';
import { cashOutBet } from './cashOutBet';

/** Calls back once at that instant (milliseconds since 1970), at once when it has passed. */
function useTimeout(callback: () => void, instant: number) {
  const run = useEffectEvent(callback);
  useEffect(() => {
    const timer = setTimeout(() => run(), Math.max(0, instant - Date.now()));
    return () => clearTimeout(timer);
  }, [instant]);
}

interface CashoutButtonProps {
  betId: string;
  /** A bonus bet paid for it, and isn't part of what the customer gets. */
  bonusBetsUsed: boolean;
}

/** Says what the bet is worth now, and buys it back. */
export function CashoutButton({ betId, bonusBetsUsed }: CashoutButtonProps) {
  const dispatch = useStoreDispatch();
  const quote = useStateSelector((state) => getCashoutQuoteValue(state, betId));
  const isAwaited = useStateSelector((state) => isCashoutAwaited(state, betId));
  const isOnline = useStateSelector(hasNetwork);
  const expiry = useStateSelector((state) => getCashoutExpiry(state, betId)) ?? 0;
  // The expiry that has passed: a new quote comes with a later one.
  const [passed, setPassed] = useState(() => (expiry <= Date.now() ? expiry : undefined));
  useTimeout(() => setPassed(expiry), expiry);

  const isCurrent = isOnline && passed !== expiry;
  const isAvailable = Boolean(quote) && isCurrent;
  const whileClosed = isAwaited && isCurrent ? 'cashout.button.awaited' : 'cashout.button.unavailable';
  const formattedValue = dollarFormatter(quote ?? 0);
  return (
    <Button
      {...buttonInRow}
      text={QVLocalisedString(isAvailable ? 'cashout.button.available' : whileClosed, {
        formattedValue,
      })}
      subText={bonusBetsUsed ? QVLocalisedString('generosity.BONUS_BET.betslip.cashoutBonusBetStakeNotice') : undefined}
      subTextFontSize="smallcopy"
      disabled={!isAvailable}
      onInteraction={() => void dispatch(cashOutBet(betId))}
      testID="cashout-button"
    />
  );
}
