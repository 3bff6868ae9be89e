/*
 * Fills the betslip's shared header for a view with another kind of bet. It gathers the number of
 * selections and the balance from the store, words them, and passes them on with two ways to act:
 * `onExplain`, which the parent supplies, and a way back that it makes itself by dispatching a
 * mode.
 */
import { isNative } from '#/config/platform/platformChecks';
import { selectSportsbookPlayableBalance } from '#/config/session/sessionSelectors';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { useGetDollarWalletBalance } from '#/store/session/walletBalance';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetslipHeader } from '../../frame/BetslipHeader';
import { betslipActions } from '../../model/betslipSlice';
import { BetslipMode } from '../../model/betslipTypes';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';

interface OtherViewHeaderProps {
  /**
   * Serves three times: as the visible title, as the start of the spoken title, and as the prefix
   * in the information button's label.
   */
  title: string;
  /** Tells what these bets are. */
  onExplain(): void;
}

/** Of the betslip's other views: which bets they are about, and the way back to all bets. */
export function OtherViewHeader({ title, onExplain }: OtherViewHeaderProps) {
  const dispatch = useStoreDispatch();
  const count = useStateSelector(getNumberOfSelectionsInBetslip);
  // Read on the web too, where it is not shown, because the hook is called unconditionally.
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance);
  const selections = {
    quantity: count,
    one: 'betSlipContainer.betslipHeader.selectionsAccessibilityLabel.one',
    other: 'betSlipContainer.betslipHeader.selectionsAccessibilityLabel.other',
  } as const;
  // The title and the information button share `onExplain`, so a press on either asks for the same
  // explanation.
  return (
    <BetslipHeader
      selectedLegsCount={count}
      title={title}
      spokenTitle={`${title}, ${QVLocalisedString(selections, { count })}`}
      titleHint={QVLocalisedString('betSlipContainer.betslipHeader.accessibilityLabel.openHint')}
      // The web site has it in its own header.
      balance={isNative ? QVLocalisedString('betSlipContainer.betslipHeader.balance', { balance }) : undefined}
      onTitlePress={onExplain}
      goBack={{
        text: QVLocalisedString('betSlipContainer.betslipHeader.backToBetslip'),
        hint: QVLocalisedString('betSlipContainer.betslipHeader.accessibilityLabel.closeHint'),
        // Names the mode to go to, so the way back leads there from whichever view shows this
        // header.
        onPress: () => dispatch(betslipActions.updateMode(BetslipMode.STRAIGHTS)),
      }}
    >
      <InformationButton
        accessibilityLabel={QVLocalisedString('accessibility.informationWithPrefix', { prefixText: title })}
        onInteraction={onExplain}
      />
    </BetslipHeader>
  );
}
