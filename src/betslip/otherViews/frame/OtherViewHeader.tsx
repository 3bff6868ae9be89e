import type { ReactNode } from 'react';
import { selectSportsbookPlayableBalance } from '#/config/session/sessionSelectors';
import { useGetDollarWalletBalance } from '#/navigation/webFrame/walletBalance';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetslipHeader } from '../../frame/BetslipHeader';
import { betslipActions } from '../../model/betslipSlice';
import { BetslipMode } from '../../model/betslipTypes';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';

interface OtherViewHeaderProps {
  title: string;
  /** Beside the title. */
  children?: ReactNode;
}

/** Of the betslip's other views: which bets they are about, and the way back to all bets. */
export function OtherViewHeader({ title, children }: OtherViewHeaderProps) {
  const dispatch = useStoreDispatch();
  const count = useStateSelector(getNumberOfSelectionsInBetslip);
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance);
  const selections = {
    quantity: count,
    one: 'betSlipContainer.betslipHeader.selectionsAccessibilityLabel.one',
    other: 'betSlipContainer.betslipHeader.selectionsAccessibilityLabel.other',
  } as const;
  return (
    <BetslipHeader
      selectedLegsCount={count}
      title={title}
      spokenTitle={`${title}, ${QVLocalisedString(selections, { count })}`}
      balance={QVLocalisedString('betSlipContainer.betslipHeader.balance', { balance })}
      goBack={{
        text: QVLocalisedString('betSlipContainer.betslipHeader.backToBetslip'),
        hint: QVLocalisedString('betSlipContainer.betslipHeader.accessibilityLabel.closeHint'),
        onPress: () => dispatch(betslipActions.updateMode(BetslipMode.STRAIGHTS)),
      }}
    >
      {children}
    </BetslipHeader>
  );
}
