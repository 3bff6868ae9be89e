import type { ReactNode } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { AnimatedDeletionWrapper } from '../deletion/AnimatedDeletionWrapper';
import { clearFastBetSlip } from './clearFastBetSlip';

/** A swipe takes the panel away, and everything on the betslip with it. */
export function DeletionWrapper({ children }: { children: ReactNode }) {
  const dispatch = useStoreDispatch();
  return (
    <AnimatedDeletionWrapper onCompletion={() => void dispatch(clearFastBetSlip())}>{children}</AnimatedDeletionWrapper>
  );
}
