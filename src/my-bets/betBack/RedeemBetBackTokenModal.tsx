import { useState } from 'react';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { isOpenForSwap } from '../model/cashoutSelectors';
import { BetGroup } from '../model/myBetsVocabulary';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { BetBackReceipt } from './BetBackReceipt';
import { sortTokensByExpiry } from './betBackTokens';
import { redeemBetBackToken } from './redeemBetBackToken';
import { BetBackTokenConfirmationSheet } from './BetBackTokenConfirmationSheet';
import { BetBackTokenSelectionSheet } from './BetBackTokenSelectionSheet';

interface RedeemBetBackTokenModalProps {
  row: BetDetailsRow;
  /** It has gone from the screen. */
  onClosed: () => void;
}

/** Leads from the choice of a token to the receipt. It starts anew each time that it is opened. */
export function RedeemBetBackTokenModal({ row, onClosed }: RedeemBetBackTokenModalProps) {
  const { betId, placedDate, totalWager: wager = 0 } = row;
  const dispatch = useStoreDispatch();
  const [tokens] = useState(() => sortTokensByExpiry(row.betBackTokens ?? []));
  const [selectedTokenId, setSelectedTokenId] = useState(tokens[0]?.tokenId);
  const [isConfirmed, setIsConfirmed] = useState(tokens.length < 2);
  const [isRequesting, setIsRequesting] = useState(false);
  const [redeemed, setRedeemed] = useState<{ tokenValue: number }>();
  const [isOpen, setIsOpen] = useState(true);
  const token = tokens.find(({ tokenId }) => tokenId === selectedTokenId);
  // Each combination of a round robin has odds of its own.
  const bet = row.betGroup === BetGroup.ROUND_ROBIN ? { ...row, price: undefined } : row;
  const close = () => setIsOpen(false);
  const isBetOpen = useStateSelector((state) => isOpenForSwap(state, betId));
  // While the customer chooses, the bet may end by itself or be cashed out.
  const isPointless = !isBetOpen && !isRequesting && !redeemed;
  if (isPointless && isOpen) setIsOpen(false);

  async function apply() {
    if (!token || isRequesting || isPointless) return;
    setIsRequesting(true);
    const outcome = await dispatch(redeemBetBackToken(betId, token));
    setIsRequesting(false);
    setRedeemed(outcome);
    if (!outcome) close();
  }

  function drawStep() {
    if (redeemed) {
      const { tokenValue } = redeemed;
      return (
        <BetBackReceipt
          betId={row.betReceiptId ?? betId}
          betPlacedDate={placedDate}
          bet={bet}
          wager={wager}
          bonusReturned={tokenValue}
          onDone={close}
        />
      );
    }
    if (token && isConfirmed) {
      return (
        <BetBackTokenConfirmationSheet
          bet={bet}
          wager={wager}
          token={token}
          isRequesting={isRequesting}
          onApply={() => void apply()}
          onDontUse={close}
        />
      );
    }
    return (
      <BetBackTokenSelectionSheet
        tokens={tokens}
        selectedTokenId={selectedTokenId}
        onSelectToken={setSelectedTokenId}
        onContinue={() => setIsConfirmed(true)}
        onClose={close}
      />
    );
  }

  return (
    <BottomSheetModal
      isVisible={isOpen}
      fullWidth
      // The bet may be over by the time that the answer comes: the customer has to see it.
      onTapOutside={isRequesting ? undefined : close}
      onAfterClose={onClosed}
    >
      <SheetPanel accessibilityViewIsModal>{drawStep()}</SheetPanel>
    </BottomSheetModal>
  );
}
