import { useStateSelector } from '#/store/useStateSelector';
import { getBetslipErrorText } from './AcceptOddsChanges';
import { BetslipErrorType, isSameError } from './errorTexts/betslipErrorType';
import { OddsChangeInfoBar } from './OddsChangeInfoBar';
import { WarningBox } from './WarningBox';

/** What keeps the bets of the open view from being placed and, if wanted, what has moved. */
export function BetslipNotice({ showsMovement = false }: { showsMovement?: boolean }) {
  const notice = useStateSelector(getBetslipErrorText, isSameError);
  if (notice?.type === BetslipErrorType.Regular) return <WarningBox text={notice.copy} />;
  return notice && showsMovement ? <OddsChangeInfoBar copy={notice.copy} /> : null;
}
