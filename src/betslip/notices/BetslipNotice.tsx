import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { getBetslipErrorText } from './AcceptOddsChanges';
import { BetslipErrorType, isSameError } from './errorTexts/betslipErrorType';
import { OddsChangeInfoBar } from './OddsChangeInfoBar';
import { WarningBox } from './WarningBox';

/** From edge to edge above what places the bets, with its text in the middle. */
const Bar = ({ children }: { children: ReactNode }) => (
  <Row contentPosition="center" backgroundColor="warningSubtle" borderBottomWidth={1} borderColor="internal">
    <Column shrink>{children}</Column>
  </Row>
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
  return notice && showsMovement ? <OddsChangeInfoBar copy={notice.copy} /> : null;
}
