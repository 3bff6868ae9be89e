import { useEffect, useState } from 'react';
import { DOUBLE_PRESS_IN_MS, noteSlowGround } from '#/design-system/layers/doublePress';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';

export interface BetReceiptActionsProps {
  /** Of the receipt's selections. Those that the betslip has lost can't be used again. */
  reusableSelections: number;
  retainSelectionsAction(): void;
  doneAction(): void;
  showMyBets?(): void;
  testIDs?: { reuse?: string; done: string };
}

const half = {
  containerFill: true,
  width: '100%',
  minHeight: 52,
  paddingX: 'smaller',
  numberOfLinesText: 2,
  marginLeft: 0,
  marginRight: 0,
} as const;

function useIsPastDoublePress(): boolean {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPast(true), DOUBLE_PRESS_IN_MS);
    return () => clearTimeout(timer);
  }, []);
  return isPast;
}

/** The ways on from a receipt: the same selections once more, the list of all bets where it can be reached, or nothing further. */
export function BetReceiptActions({
  reusableSelections,
  retainSelectionsAction,
  doneAction,
  showMyBets,
  testIDs = { done: 'bet-receipt-done-btn' },
}: BetReceiptActionsProps) {
  const isPastDoublePress = useIsPastDoublePress();
  return (
    <Column
      interactionEnabled={isPastDoublePress}
      borderTopWidth={1}
      borderTopColor="default"
      backgroundColor="plain"
      paddingX="screenEdge"
    >
      {showMyBets && (
        <Button
          type="naked"
          marginTop={0}
          marginBottom={0}
          text={QVLocalisedString('app.tabs.myBets')}
          onInteraction={showMyBets}
        />
      )}
      <Row gap="siblingSpace">
        {reusableSelections > 0 && (
          <Button
            {...half}
            type="tertiary"
            text={QVLocalisedString({
              quantity: reusableSelections,
              one: 'betReceipt.reuse.one',
              other: 'betReceipt.reuse.other',
            })}
            testID={testIDs.reuse}
            onInteraction={() => {
              noteSlowGround();
              retainSelectionsAction();
            }}
          />
        )}
        <Button
          {...half}
          type="secondary"
          text={QVLocalisedString('betReceipt.done')}
          testID={testIDs.done}
          onInteraction={doneAction}
        />
      </Row>
    </Column>
  );
}
