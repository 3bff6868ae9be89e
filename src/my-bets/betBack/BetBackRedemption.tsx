import { createContext, type ReactNode, useState } from 'react';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { RedeemBetBackTokenModal } from './RedeemBetBackTokenModal';

/** Opens the way from a bet to the bonus bet that it can be swapped for. */
export const RedeemBetContext = createContext<(row: BetDetailsRow) => void>(() => undefined);

/** Around a list of bets. One that is given up may take another place in it or leave it: its receipt stays. */
export function BetBackRedemption({ children }: { children: ReactNode }) {
  const [row, setRow] = useState<BetDetailsRow>();
  return (
    <RedeemBetContext value={setRow}>
      {children}
      {row && <RedeemBetBackTokenModal row={row} onClosed={() => setRow(undefined)} />}
    </RedeemBetContext>
  );
}
