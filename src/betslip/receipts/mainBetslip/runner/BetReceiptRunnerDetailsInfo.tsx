/*
 * Shows the line under a selection with its game and either a live tag or the start time. Blank
 * texts are trimmed away first, so that spaces alone never produce an element.
 */
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BetReceiptRunnerDetailsInfoProps {
  inPlay?: boolean;
  eventName: string;
  betSlipTime: string;
}

/** The game, and when it starts or that it has started. */
export function BetReceiptRunnerDetailsInfo({
  inPlay = false,
  eventName,
  betSlipTime,
}: BetReceiptRunnerDetailsInfoProps) {
  const game = eventName.trim();
  // A game in play has its tag in place of a start time, even if a time is passed.
  const time = inPlay ? '' : betSlipTime.trim();
  // A live bet without a game name still gets a row for its tag; otherwise, with neither name nor
  // time, the row and its margin are dropped.
  if (!inPlay && !game && !time) return null;
  return (
    <Row
      // Told with the selection.
      accessibilityHideChildren
      marginTop="smaller"
      alignChildren="center"
      contentDistribution="space-between"
      flexWrap="wrap"
      gap="smaller"
    >
      <Row shrink alignChildren="center" gap="smaller">
        {inPlay && <LiveTag />}
        {game !== '' && (
          <Text shrink color="copy" fontSize="smallcopy" numberOfLines={1}>
            {game}
          </Text>
        )}
      </Row>
      {time !== '' && (
        <Text color="subCopy" fontSize="smallcopy" fontVariation="condensed">
          {time}
        </Text>
      )}
    </Row>
  );
}
