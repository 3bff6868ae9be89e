/*
 * Shows the header and the money of a multiple bet, with a list of its rows that opens and closes
 * on demand. The expanded state lives here and is handed to the toggle, which calls back on a
 * press. The list scrolls and may shrink while the part above may not, so a long list never pushes
 * the summary away.
 */
import { useRef, useState } from 'react';
import { LayoutAnimation, ScrollView } from 'react-native';
import LocalisedString from '#/config/copy/LocalisedString';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Box, Flex } from '#/design-system/talvora';
import { BetReceiptHeader } from './BetReceiptHeader';
import { type MultiBetReceiptRecord, ObpRowType } from './receiptRecords';
import { BetRowRenderer } from './rows/BetRowRenderer';
import { MultipleBetsSummary } from './summary/MultipleBetsSummary';
import { ToggleSelections } from './ToggleSelections';

const animation = LayoutAnimation.Presets.easeInEaseOut;

/** Several bets, or one of several legs: the money of them all and, on demand, each. */
export function MultipleBetReceipt({ receipt }: { receipt: MultiBetReceiptRecord }) {
  const { content, betRows, betId, date } = receipt;
  const [expanded, setExpanded] = useState(false);
  // A ref, because a change to it needs no new render and a press must read the latest value.
  const endOfAnimation = useRef(0);

  function toggle() {
    // The platform doesn't always tell when its animation has ended: the clock does.
    if (Date.now() < endOfAnimation.current) return;
    // With a duration of 300, a press at 1000 sets the end to 1300: another at 1299 is dropped,
    // one at 1300 goes through. A preset without a duration blocks nothing.
    endOfAnimation.current = Date.now() + (animation.duration ?? 0);
    // Must come before the state changes, since it animates the next layout.
    LayoutAnimation.configureNext(animation);
    setExpanded(!expanded);
  }
  // Rows of the type ObpStraight get their key from type and position, the others from their bet's
  // id.
  return (
    <Flex direction="column" flex={1} justify="end">
      <Box flexShrink={0}>
        <BetReceiptHeader
          content={content}
          title={LocalisedString(`betReceipt.header.multiples.${content}`, { headerNumber: betRows.length })}
          betId={betId}
          date={date}
        />
        <MultipleBetsSummary receipt={receipt} />
        <ToggleSelections content={content} expanded={expanded} toggleAction={toggle} />
      </Box>
      {expanded && (
        <Box flexShrink={1} bg="backgroundSurface">
          <RowDivider fullWidth />
          <ScrollView>
            {betRows.map((row, index) => (
              <BetRowRenderer
                key={row.type === ObpRowType.ObpStraight ? `${row.type}-${index}` : row.betId}
                data={row}
                index={index}
                rowCount={betRows.length}
              />
            ))}
          </ScrollView>
        </Box>
      )}
    </Flex>
  );
}
