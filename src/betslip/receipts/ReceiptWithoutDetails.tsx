import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BetReceiptHeader } from './rows/BetReceiptHeader';

/** The service has taken the bets and said no more: amounts of nothing would frighten the customer. */
export function ReceiptWithoutDetails() {
  const { title, body } = QVLocalisedString('betReceipt.header.withoutDetails');
  return (
    <Column fill backgroundColor="plain">
      <BetReceiptHeader title={title} />
      <Text padding="screenEdge">{body}</Text>
    </Column>
  );
}
