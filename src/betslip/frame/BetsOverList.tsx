import { type ReactNode, useState } from 'react';
import {
  useIsKeyboardOpen,
  useIsRoomShort,
  useKeyboardHeight,
  useWindowHeight,
} from '#/design-system/sheets/useKeyboardHeight';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useCoveredEnd } from '#/navigation/frame/coveredEnd';
import { dollarFormatter } from '#/store/maths/money';
import { MoneyNotice } from '../notices/MoneyNotice';

/** How high the bets may be, so that their selections stay in sight above them. They scroll. */
function getMostHeight(seenHeight: number, isKeyboardOpen: boolean, footerHeight: number): number {
  if (isKeyboardOpen) return seenHeight / 2;
  // The wager, at least, stays within reach.
  return Math.max(seenHeight * 0.6 - footerHeight, seenHeight / 3);
}

/** What the bets on the button cost, in dollars. */
export interface WagersByPlace {
  /** Of the bet on all selections together. */
  onAll: number;
  inList: number;
}

/** The button sells nothing unseen: it says what lies behind the bets, or what has made room for the list. */
function describeUnseen(place: keyof WagersByPlace, { [place]: wager }: WagersByPlace): string | undefined {
  return wager > 0
    ? QVLocalisedString(`betNow.wagersOutOfSight.${place}`, { wager: dollarFormatter(wager) })
    : undefined;
}

interface BetsOverListProps {
  /** The bets on all selections together. They make room while an amount is written in the list. */
  bets: ReactNode;
  /** An amount of these bets is being written. */
  isWritingInBets: boolean;
  wagers: WagersByPlace;
  /** What the button charges in all, where it doesn't say it itself. */
  charge: string | undefined;
  /** Always in sight: the button that places the bets. */
  children: ReactNode;
  /** The list leaves as much room at its end. */
  onHeight(height: number): void;
}

/** Lies over the end of a betslip's list, and over the keyboard. */
export function BetsOverList({ bets, isWritingInBets, wagers, charge, children, onHeight }: BetsOverListProps) {
  const windowHeight = useWindowHeight();
  const [wholeHeight, setWholeHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const keyboardHeight = useKeyboardHeight(true);
  const isKeyboardOpen = useIsKeyboardOpen();
  const isRoomShort = useIsRoomShort();
  const isWritingInList = isKeyboardOpen && !isWritingInBets;
  const unseen = describeUnseen(isWritingInList ? 'onAll' : 'inList', wagers);
  // The whole charge holds what is out of sight: where room is short, or all wagers are in one place, it is enough.
  const isChargeEnough = isRoomShort || wagers.onAll === 0 || wagers.inList === 0;
  const money = isChargeEnough ? (charge ?? unseen) : [unseen, charge].filter(Boolean).join(' · ');
  useCoveredEnd(wholeHeight + keyboardHeight);
  function measure({ height }: { height: number }) {
    setWholeHeight(height);
    onHeight(height);
  }
  return (
    <Column absolute left={0} right={0} bottom={keyboardHeight}>
      <Measure onLayout={measure}>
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
              maxHeight: getMostHeight(windowHeight - keyboardHeight, isKeyboardOpen, footerHeight),
            }}
          >
            {bets}
          </ScrollView>
          <Measure onLayout={({ height }) => setFooterHeight(height)}>
            <MoneyNotice text={money} />
            {children}
          </Measure>
        </Column>
      </Measure>
    </Column>
  );
}
