import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useKeyboardHeight } from '#/design-system/sheets/useKeyboardHeight';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useStateSelector } from '#/store/useStateSelector';
import { MainBetslipFooter } from '../placeButton/MainBetslipFooter';
import { BetslipNotificationBox } from './combinedBets/BetslipNotificationBox';

/** How high the bets may be, so that their selections stay in sight above them. They scroll. */
function getMostHeight(windowHeight: number, keyboardHeight: number, footerHeight: number): number {
  if (keyboardHeight > 0) return (windowHeight - keyboardHeight) / 2;
  // The wager, at least, stays within reach.
  return Math.max(windowHeight * 0.6 - footerHeight, windowHeight / 3);
}

/** Lies over the end of the list, and over the keyboard: the bets on all selections, and the button that places them. */
export function BetslipSummary({ onHeight }: { onHeight(height: number): void }) {
  const { height: windowHeight } = useWindowDimensions();
  const [footerHeight, setFooterHeight] = useState(0);
  const keyboardHeight = useKeyboardHeight(true);
  const isWritingInList = useStateSelector(({ betslip }) => !betslip.isOverlayVisible) && keyboardHeight > 0;
  return (
    <Column absolute left={0} right={0} bottom={keyboardHeight}>
      <Measure onLayout={({ height }) => onHeight(height)}>
        <Column
          backgroundColor="content"
          borderTopWidth={1}
          borderColor="internal"
          shadow={{ orientation: 'up', blur: 4 }}
        >
          <ScrollView
            style={{
              // It stays what it is behind the keyboard: drawn anew, its bets would be reported as seen again.
              display: isWritingInList ? 'none' : 'flex',
              flexGrow: 0,
              maxHeight: getMostHeight(windowHeight, keyboardHeight, footerHeight),
            }}
            keyboardShouldPersistTaps="handled"
          >
            <BetslipNotificationBox />
          </ScrollView>
          <Measure onLayout={({ height }) => setFooterHeight(height)}>
            <MainBetslipFooter />
          </Measure>
        </Column>
      </Measure>
    </Column>
  );
}
