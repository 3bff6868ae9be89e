/*
 * Lays a list beneath a footer that floats at the bottom and rises with the keyboard. Being
 * absolutely placed, the footer takes no room in the layout, so its measured height is kept in
 * state and given back to the list as a blank end. That lets the last item scroll clear of it.
 */
import { type ReactNode, useState } from 'react';
import { useIsKeyboardOpen, useKeyboardHeight } from '#/design-system/sheets/useKeyboardHeight';
import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import type { ListProps } from '#/design-system/sportsbook/lists/listProps';
import { useCoveredEnd } from '#/navigation/frame/coveredEnd';
import { BetslipOverlay } from '../../notices/BetslipOverlay';

interface ListOverFooterProps<Item> extends Pick<
  ListProps<Item>,
  'items' | 'keyExtractor' | 'itemRenderer' | 'nativeInitialNumToRender'
> {
  /** Stays above the keyboard. */
  footer: ReactNode;
  /** The fields are in the footer: while one is in use, a tap on the list ends that. */
  isDimmedWhileWriting?: boolean;
}

/** A list of bets, and below it what places them. */
export function ListOverFooter<Item>({ footer, isDimmedWhileWriting = false, ...list }: ListOverFooterProps<Item>) {
  const [footerHeight, setFooterHeight] = useState(0);
  const keyboardHeight = useKeyboardHeight(true);
  // The footer stands on the keyboard, so the heights add up: 120 and 300 report 420 as covered.
  useCoveredEnd(footerHeight + keyboardHeight);
  // Below, the keyboard hook stands left of `&&` so that it runs on every render; swapped, it
  // would be skipped whenever dimming is off.
  return (
    <Column fill backgroundColor="screen">
      <KeyboardAvoidingList
        {...list}
        footerComponent={<Column height={footerHeight} />}
        additionalScrollHeight={footerHeight}
        keyboardDismissMode="on-drag"
      />
      <BetslipOverlay isVisible={useIsKeyboardOpen() && isDimmedWhileWriting} />
      <Column absolute left={0} right={0} bottom={keyboardHeight}>
        <Measure onLayout={({ height }) => setFooterHeight(height)}>
          <Column
            backgroundColor="content"
            borderTopWidth={1}
            borderColor="internal"
            shadow={{ orientation: 'up', blur: 4 }}
          >
            {footer}
          </Column>
        </Measure>
      </Column>
    </Column>
  );
}
