import { useWindowDimensions } from 'react-native';
import { useKeyboardHeight } from '#/design-system/sheets/useKeyboardHeight';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useStateSelector } from '#/store/useStateSelector';
import { MainBetslipFooter } from '../placeButton/MainBetslipFooter';
import { BetslipNotificationBox } from './combinedBets/BetslipNotificationBox';

/** Of the window: the selections stay in sight. */
const MOST_OF_THE_WINDOW = 0.5;

/** Lies over the end of the list, and over the keyboard: the bets on all selections, and the button that places them. */
export function BetslipSummary({ onHeight }: { onHeight(height: number): void }) {
  const { height: windowHeight } = useWindowDimensions();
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
              maxHeight: (windowHeight - keyboardHeight) * MOST_OF_THE_WINDOW,
            }}
            keyboardShouldPersistTaps="handled"
          >
            <BetslipNotificationBox />
          </ScrollView>
          <MainBetslipFooter />
        </Column>
      </Measure>
    </Column>
  );
}
