import type { ReactNode } from 'react';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { BetslipHeader } from './BetslipHeader';

interface BetTypeScreenProps {
  title: string;
  /** The button that explains these bets. */
  info: ReactNode;
  children: ReactNode;
}

/** A view of the betslip that takes its selections in another way than the main one. */
export const BetTypeScreen = ({ title, info, children }: BetTypeScreenProps) => (
  <QVScreenBase safePaddingTop={isAndroidDevice}>
    <QVScreenBaseHeader>
      <BetslipHeader title={title}>{info}</BetslipHeader>
    </QVScreenBaseHeader>
    <QVScreenBaseBody>{children}</QVScreenBaseBody>
  </QVScreenBase>
);
