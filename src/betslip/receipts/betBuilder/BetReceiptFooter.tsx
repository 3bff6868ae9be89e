/*
 * Draws two buttons of equal width side by side, one that reuses the selections and one that ends
 * the receipt. It keeps no state and decides nothing: each press runs the callback given by the
 * owner.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Button, Flex } from '#/design-system/talvora';

export interface BetReceiptFooterProps {
  /**
   * Picks the singular or the plural wording of the reuse button. The number isn't passed as a
   * parameter of the text, so it serves for that choice alone.
   */
  numberOfBetsInBetslip: number;
  retainSelectionsAction(): void;
  doneAction(): void;
}

/** The ways on from a receipt: the same selections once more, or nothing further. */
export const BetReceiptFooter = ({
  numberOfBetsInBetslip,
  retainSelectionsAction,
  doneAction,
}: BetReceiptFooterProps) => (
  <Flex gap="space2" px="space4" py="space2" bg="backgroundSurface" borderTopWidth={1} borderColor="borderDefault">
    <Flex direction="column" flex={1}>
      <Button
        fill
        flexGrow={1}
        variant="tertiary"
        label={LocalisedString({
          quantity: numberOfBetsInBetslip,
          one: 'betReceipt.footer.reuse.one',
          other: 'betReceipt.footer.reuse.other',
        })}
        testID="bet-receipt-footer-reuse-selection"
        onPress={retainSelectionsAction}
      />
    </Flex>
    <Flex direction="column" flex={1}>
      <Button
        fill
        flexGrow={1}
        variant="secondary"
        label={LocalisedString('betReceipt.footer.done')}
        testID="bet-receipt-footer-done"
        onPress={doneAction}
      />
    </Flex>
  </Flex>
);
