import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { BetReceiptHeader } from '#/betslip/receipts/rows/BetReceiptHeader';
import { ToggleSelections } from '#/betslip/receipts/rows/ToggleSelections';
import LocalisedString from '#/config/copy/LocalisedString';
import { ageOf } from '#/config/dates/pastTime';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { BetRowRenderer } from './BetRowRenderer';
import { ObpRowType } from '../model/receipts/receiptScreen';
import type { MultiBetReceiptRecord } from './receiptRecords';
import { ReceiptSummary } from './ReceiptSummary';

const animation = LayoutAnimation.Presets.easeInEaseOut;

/** Several bets, or one of several legs: the money of them all and, on demand, each. */
export function MultipleBetReceipt({ receipt }: { receipt: MultiBetReceiptRecord }) {
  const { content, betRows, betId, date } = receipt;
  const [expanded, setExpanded] = useState(false);
  const startOfAnimation = useRef(0);

  function toggle() {
    // The platform doesn't always tell when its animation has ended: the clock does.
    if (ageOf(startOfAnimation.current) < (animation.duration ?? 0)) return;
    startOfAnimation.current = Date.now();
    LayoutAnimation.configureNext(animation);
    setExpanded(!expanded);
  }
  return (
    <Column fill contentPosition="end">
      <Column>
        <BetReceiptHeader
          betType={content}
          title={LocalisedString(`betReceipt.header.multiples.${content}`, { headerNumber: betRows.length })}
          betId={betId}
          date={date}
        />
        <ReceiptSummary receipt={receipt} />
        <RowDivider fullWidth />
        <ToggleSelections content={content} expanded={expanded} toggleAction={toggle} />
      </Column>
      {expanded && (
        <Column shrink backgroundColor="plain">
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
        </Column>
      )}
    </Column>
  );
}
