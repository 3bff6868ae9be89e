/*
 * Turns the open view's notice into one of three looks: a plain warning, a warning with a retry,
 * or a bar about moved odds. Notices that block bets are shown regardless of `showsMovement`; the
 * flag only governs the last kind.
 */
import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { getBetslipErrorText } from './AcceptOddsChanges';
import { BetslipErrorType, isSameError } from './errorTexts/betslipErrorType';
import { NoticeBar } from './NoticeBar';
import { OddsChangeInfoBar } from './OddsChangeInfoBar';
import { WarningBox } from './WarningBox';

const Bar = ({ children }: { children: ReactNode }) => (
  <NoticeBar backgroundColor="warningSubtle">
    <Column shrink>{children}</Column>
  </NoticeBar>
);

/** What keeps the bets of the open view from being placed and, if wanted, what has moved. */
export function BetslipNotice({ showsMovement = false }: { showsMovement?: boolean }) {
  const dispatch = useStoreDispatch();
  const notice = useStateSelector(getBetslipErrorText, isSameError);
  if (notice?.type === BetslipErrorType.Regular) {
    return (
      <Bar>
        <WarningBox text={notice.copy} />
      </Bar>
    );
  }
  if (notice?.type === BetslipErrorType.Unpriced) {
    // Retrying only dispatches the request for a new check. The warning stays until the notice in
    // the store changes.
    const retry = {
      text: QVLocalisedString('emptyState.networkError.tryAgain'),
      onPress: () => dispatch(betslipActions.forceCheckOddsStraights()),
    };
    return (
      <Bar>
        <WarningBox text={notice.copy} action={retry} />
      </Bar>
    );
  }
  // What is left after the two cases above counts as movement, so a new error type would end up
  // here too.
  return notice && showsMovement ? <OddsChangeInfoBar copy={notice.copy} /> : null;
}
