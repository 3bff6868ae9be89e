import { useStateSelector } from '#/store/useStateSelector';
import { WarningBox } from '#/design-system/shared/small/WarningBox';
import { BetslipErrorType, isSameError } from './errorTexts/betslipErrorType';
import { getBetslipErrorText } from './AcceptOddsChanges';
import { OddsChangeInfoBar } from './OddsChangeInfoBar';

/** What keeps the bets of the open view from being placed and, if wanted, what has moved. */
export function BetslipNotice({ showsMovement = false }: { showsMovement?: boolean }) {
  const notice = useStateSelector(getBetslipErrorText, isSameError);
  if (notice?.type === BetslipErrorType.Regular) return <WarningBox text={notice.copy} />;
  return notice && showsMovement ? <OddsChangeInfoBar copy={notice.copy} /> : null;
}
