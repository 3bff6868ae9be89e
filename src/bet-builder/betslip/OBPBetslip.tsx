import { useState } from 'react';
import { EmptyBetslip } from '#/betslip/frame/EmptyBetslip';
import { BetslipOverlay } from '#/betslip/notices/BetslipOverlay';
import { useIsKeyboardOpen, useIsRoomShort } from '#/design-system/sheets/useKeyboardHeight';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsBetslipOverlayVisible, getSelectedChoicesCount } from '../model/selectors/betslipSelectors';
import { OBPBetslipFooter } from './footer/OBPBetslipFooter';
import { KelvoraBetslipBanner } from './frame/KelvoraBetslipBanner';
import { OBPBetslipScreenHeader } from './frame/OBPBetslipScreenHeader';
import { getPreferredBetCombination } from './getBetslipOutline';
import { OBPBetslipContainer } from './OBPBetslipContainer';

function FilledBetslip({ isFoldable }: { isFoldable: boolean }) {
  const [footerHeight, setFooterHeight] = useState(0);
  const hasBets = useStateSelector(getPreferredBetCombination) !== undefined;
  // Android's "back" sends the keyboard away and leaves the field in use.
  const isKeyboardShown = useIsKeyboardOpen();
  return (
    <Column fill backgroundColor="screen">
      {!useIsRoomShort() && <KelvoraBetslipBanner />}
      <OBPBetslipContainer isFoldable={isFoldable} footerHeight={hasBets ? footerHeight : 0} />
      <BetslipOverlay isVisible={useStateSelector(getIsBetslipOverlayVisible) && isKeyboardShown} />
      {hasBets && <OBPBetslipFooter onHeight={setFooterHeight} />}
    </Column>
  );
}

/** The bet builder's own betslip, whichever layout it has. */
export function OBPBetslip({ isFoldable }: { isFoldable: boolean }) {
  const isEmpty = useStateSelector(getSelectedChoicesCount) === 0;
  return (
    <QVScreenBase safePaddingBottom={false}>
      <QVScreenBaseHeader>
        <Column borderTopRadius="bottomSheet" overflow="hidden">
          <OBPBetslipScreenHeader />
        </Column>
      </QVScreenBaseHeader>
      <QVScreenBaseBody>{isEmpty ? <EmptyBetslip /> : <FilledBetslip isFoldable={isFoldable} />}</QVScreenBaseBody>
    </QVScreenBase>
  );
}
