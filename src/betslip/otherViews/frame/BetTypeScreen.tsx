import type { ReactNode } from 'react';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { OtherViewHeader } from './OtherViewHeader';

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
      <OtherViewHeader title={title}>{info}</OtherViewHeader>
    </QVScreenBaseHeader>
    <QVScreenBaseBody>{children}</QVScreenBaseBody>
  </QVScreenBase>
);
