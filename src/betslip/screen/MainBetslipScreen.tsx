/*
 * Draws the betslip screen in one of three forms: a notice with the empty message, a loading view,
 * or the full betslip. The selection count chooses between empty and filled, and the loading view
 * stands in until the first paint is done. In the filled form the summary lies over the end of the
 * list, so its height travels up through a callback into state and down again to the list, which
 * leaves that much room at its end.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { usePainted } from '#/config/rendering/usePainted';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { ScreenLoading } from '#/navigation/frame/ScreenLoading';
import { useWayBack } from '#/navigation/router/useWayBack';
import { useStateSelector } from '#/store/useStateSelector';
import { OptimisticDeleteProvider } from '../deletion/OptimisticDeleteProvider';
import { BetsOverList } from '../frame/BetsOverList';
import { EmptyBetslip } from '../frame/EmptyBetslip';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { getWagersByPlace } from '../model/selectors/fastBetSelectors';
import { BetslipNotice } from '../notices/BetslipNotice';
import { BetNowMSTP } from '../placeButton/BetNowMSTP';
import { MainBetslipFooter } from '../placeButton/MainBetslipFooter';
import { SaveBetslip } from '../saving/SaveBetslip';
import { BetslipBody } from './BetslipBody';
import { BetslipNotificationBox } from './combinedBets/BetslipNotificationBox';

/** The bets on all selections, and the button that places them. */
const BetslipSummary = ({ onHeight }: { onHeight(height: number): void }) => (
  <BetsOverList
    bets={<BetslipNotificationBox />}
    isWritingInBets={useStateSelector(({ betslip }) => betslip.isOverlayVisible)}
    wagers={useStateSelector(getWagersByPlace, shallowEqual)}
    charge={useStateSelector((state) => BetNowMSTP(state).charge)}
    onHeight={onHeight}
  >
    <MainBetslipFooter />
  </BetsOverList>
);

/**
 * Mounted only while there are selections and the screen has been painted. Emptying the betslip
 * unmounts it, so the height is measured afresh the next time.
 */
function FilledBetslip() {
  // Zero until the summary first reports its height; up to then the list reserves no room for it.
  const [summaryHeight, setSummaryHeight] = useState(0);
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
  const selectionCount = useStateSelector(getNumberOfSelectionsInBetslip);
  // The screen and its way back come first: a slow phone takes a while to draw the bets.
  const isDrawn = usePainted(true, false);
  // Three selections add " (3)" to the title; with none the title stands alone, without brackets
  // or a trailing space.
  const title = `${QVLocalisedString('betActionButton.betSlip')}${selectionCount > 0 ? ` (${selectionCount})` : ''}`;
  // useWayBack is a hook called within this markup, so it has to be reached at every render: an
  // early return for the empty betslip must not be put above it.
  return (
    <QVScreenBase safePaddingBottom={false}>
      <QVScreenBaseHeader>
        <ModalHeader title={title} closeButtonAction={useWayBack()} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        {selectionCount === 0 && (
          <>
            <BetslipNotice />
            <EmptyBetslip />
          </>
        )}
        {selectionCount > 0 && (isDrawn ? <FilledBetslip /> : <ScreenLoading />)}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
