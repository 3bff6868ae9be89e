/*
 * Chooses the body of a bet builder receipt by its type and puts the footer with the ways on
 * beneath it. A body needs both the type and the record that belongs to it; if either is missing,
 * the footer still stands, so the customer can leave.
 */
import { Box, Flex } from '#/design-system/talvora';
import { BetReceiptFooter, type BetReceiptFooterProps } from './BetReceiptFooter';
import { MultipleBetReceipt } from './MultipleBetReceipt';
import { BetReceiptType, type MultiBetReceiptRecord, type SingleBetReceiptRecord } from './receiptRecords';
import { SingleBetReceipt } from './SingleBetReceipt';

interface BetReceiptProps extends BetReceiptFooterProps {
  type: BetReceiptType;
  singleBetReceiptProps?: SingleBetReceiptRecord;
  /**
   * Read for the type MULTI and ignored for SINGLE, even when it is filled.
   */
  multiBetReceiptProps?: MultiBetReceiptRecord;
  safeInsetTop: number;
  safeInsetBottom: number;
}

/** What a placement of the bet builder brought, and the ways on. */
export function BetReceipt({
  type,
  singleBetReceiptProps,
  multiBetReceiptProps,
  safeInsetTop,
  safeInsetBottom,
  ...footer
}: BetReceiptProps) {
  return (
    <Flex direction="column" flex={1} justify="end" pt={safeInsetTop} testID="bet-receipt">
      {type === BetReceiptType.MULTI && multiBetReceiptProps && <MultipleBetReceipt receipt={multiBetReceiptProps} />}
      {type === BetReceiptType.SINGLE && singleBetReceiptProps && <SingleBetReceipt receipt={singleBetReceiptProps} />}
      <BetReceiptFooter {...footer} />
      <Box height={safeInsetBottom} bg="backgroundSurface" />
    </Flex>
  );
}
