import { useState } from 'react';
import { BetNowSource } from '#/betslip/model/betNowSource';
import { useIsRoomShort } from '#/design-system/sheets/useKeyboardHeight';
import { InputGroup } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { BetCombination } from '../../model/bets/betIds';
import { obpActions } from '../../model/obpSlice';
import { getBetStateKeyFromBetCombination } from '../../model/selectors/betslipSelectors';
import { Rewards } from '../../rewards/Rewards';
import { BetFee } from './BetFee';
import { ToWinInput } from './ToWinInput';
import { WagerInput } from './WagerInput';

interface BetPaymentProps {
  bet: BetCombination;
  /** Read out with each amount. */
  betName?: string;
  /** At the foot of the betslip: while one of its amounts is written, the list above is dimmed. */
  isBetOnAll?: boolean;
  /** False where they stand somewhere else. */
  showsRewards?: boolean;
}

/** What the customer pays for a bet, with its rewards and its fee, and what they can win. */
export function BetPayment({ bet, betName, isBetOnAll = false, showsRewards = true }: BetPaymentProps) {
  const dispatch = useStoreDispatch();
  const betKey = useStateSelector((state) => getBetStateKeyFromBetCombination(state, bet));
  const [isBeingWritten, setIsBeingWritten] = useState(false);
  // On a small phone, the keyboard leaves the bet room for its name and the amount.
  const hasRoomForFieldOnly = useIsRoomShort() && isBeingWritten;
  if (!betKey) return null;
  function focus(isFocused: boolean) {
    setIsBeingWritten(isFocused);
    // Who goes on to the bet's other field finds it where it was.
    if (isFocused) dispatch(obpActions.setIsBetslipOverlayVisible(isBetOnAll));
  }
  const field = {
    betKey,
    betName,
    onFocus: () => focus(true),
    onBlur: () => focus(false),
  };
  return (
    <InputGroup>
      <Column gap="siblingSpace">
        {showsRewards && !hasRoomForFieldOnly && <Rewards betKey={betKey} />}
        <Row gap="siblingSpace">
          <WagerInput {...field} source={BetNowSource.MAIN_BETSLIP} />
          <ToWinInput {...field} />
        </Row>
        <BetFee bet={bet} betKey={betKey} />
      </Column>
    </InputGroup>
  );
}
