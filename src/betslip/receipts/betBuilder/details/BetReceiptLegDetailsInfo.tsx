/*
 * Draws the line with a bet's game and either a live tag or the start time, and nothing at all if
 * none of them is there.
 */
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { BodyText, Flex } from '#/design-system/talvora';

interface BetReceiptLegDetailsInfoProps {
  inPlay?: boolean;
  eventName?: string;
  betSlipTime?: string;
}

/** The game, and when it starts or that it has started. */
export function BetReceiptLegDetailsInfo({
  inPlay = false,
  eventName = '',
  betSlipTime = '',
}: BetReceiptLegDetailsInfoProps) {
  const game = eventName.trim();
  // A game in play gives up its time, even if one was passed.
  const time = inPlay ? '' : betSlipTime.trim();
  // Comes after the trimming, so a name of mere blanks counts as missing. A live bet without a
  // name still shows its tag.
  if (!inPlay && !game && !time) return null;
  return (
    <Flex wrap align="center" justify="space-between" gap="space1" mt="space1">
      <Flex align="center" gap="space1">
        {inPlay && <LiveTag />}
        {game !== '' && (
          <BodyText size="sm" color="contentDefault" flexShrink={1} testID="bet-receipt-leg-details-info-event-name">
            {game}
          </BodyText>
        )}
      </Flex>
      {time !== '' && (
        <BodyText size="sm" color="contentSubtle" testID="bet-receipt-leg-details-info-event-time">
          {time.toUpperCase()}
        </BodyText>
      )}
    </Flex>
  );
}
