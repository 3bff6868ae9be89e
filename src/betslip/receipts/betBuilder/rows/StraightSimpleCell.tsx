import { BodyText, Flex } from '#/design-system/talvora';
import type { ObpStraightRow } from '../receiptRecords';
import { RowEvent } from './RowEvent';

/** A leg. The money of its bet stands above all legs. */
export const StraightSimpleCell = ({ row }: { row: ObpStraightRow }) => (
  <Flex direction="column" px="space4" py="space3" gap="space1">
    <BodyText size="lg" color="contentDefault" testID="receipt-leg-description">
      {row.choiceDescription}
    </BodyText>
    <RowEvent eventName={row.eventName} formattedEventTime={row.formattedEventTime} testIDPrefix="receipt-leg" />
  </Flex>
);
