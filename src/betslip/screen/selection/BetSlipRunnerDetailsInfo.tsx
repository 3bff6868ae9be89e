import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BetSlipRunnerDetailsInfoProps {
  inPlay?: boolean;
  eventName?: string;
  betSlipTime?: string;
  runnerClosed?: boolean;
}

/** The game of a selection, and when it starts or that it has started. */
export function BetSlipRunnerDetailsInfo({
  inPlay,
  eventName,
  betSlipTime,
  runnerClosed,
}: BetSlipRunnerDetailsInfoProps) {
  const isLive = inPlay && !runnerClosed;
  return (
    <Row alignChildren="center" contentDistribution="space-between" flexWrap="wrap" gap="smaller">
      <Row shrink alignChildren="center" gap="smaller" marginRight="siblingSpace">
        {isLive && <LiveTag />}
        {eventName ? (
          <Text fontSize="smallcopy" color="subCopy" numberOfLines={1} shrink>
            {eventName}
          </Text>
        ) : null}
      </Row>
      {betSlipTime && !isLive ? (
        <Text fontSize="smallcopy" fontVariation="condensed" color="subCopy">
          {betSlipTime}
        </Text>
      ) : null}
    </Row>
  );
}
