import { useState } from 'react';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { OptimisticDeleteProvider } from '../deletion/OptimisticDeleteProvider';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { SaveBetslip } from '../saving/SaveBetslip';
import { BetslipBody } from './BetslipBody';
import { BetslipSummary } from './BetslipSummary';
import { EmptyBetslip } from '../frame/EmptyBetslip';

interface FilledBetslipProps {
  summaryHeight: number;
  setSummaryHeight(height: number): void;
}

function FilledBetslip({ summaryHeight, setSummaryHeight }: FilledBetslipProps) {
  return (
    <OptimisticDeleteProvider>
      <Column fill backgroundColor="screen">
        <SaveBetslip />
        <BetslipBody summaryHeight={summaryHeight} />
        <BetslipSummary onHeight={setSummaryHeight} />
      </Column>
    </OptimisticDeleteProvider>
  );
}

/** All selections of the customer, what can be bet on them, and the button that places the bets. */
export default function MainBetslipScreen() {
  const { goBackWithinSite } = useNavigation();
  const selectionCount = useStateSelector(getNumberOfSelectionsInBetslip);
  const [summaryHeight, setSummaryHeight] = useState(0);
  const title = `${QVLocalisedString('betActionButton.betSlip')}${selectionCount > 0 ? ` (${selectionCount})` : ''}`;
  return (
    // What is said of the location stands above the button, not on it.
    <QVScreenBase safePaddingTop={isAndroidDevice} geocomplyPopupOffset={selectionCount === 0 ? 0 : summaryHeight}>
      <QVScreenBaseHeader>
        <ModalHeader title={title} closeButtonAction={goBackWithinSite} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        {selectionCount === 0 ? <EmptyBetslip /> : <FilledBetslip {...{ summaryHeight, setSummaryHeight }} />}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
