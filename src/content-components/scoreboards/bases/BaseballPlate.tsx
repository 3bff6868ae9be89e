import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { CircleIndicators } from './CircleIndicators';
import type { PlateCount } from '../gamePage/scores/boardScore';

/** The balls, strikes and outs above the page of a baseball game. */
export function BaseballPlate({ balls, strikes, outs }: PlateCount) {
  const { BALLS, STRIKES, OUTS } = QVLocalisedString('inplay.abbreviations.BASEBALL');
  const counts = [
    { label: BALLS, slots: 4, filledQuantity: balls },
    { label: STRIKES, slots: 3, filledQuantity: strikes },
    { label: OUTS, slots: 3, filledQuantity: outs },
  ];
  return (
    <Row
      width="100%"
      contentDistribution="space-between"
      paddingX="smaller"
      borderRadius="default"
      backgroundColor="scoreboardStatsBackground"
    >
      {counts.map(({ label, ...count }) => (
        <Row
          key={label}
          height={15}
          alignChildren="center"
          gap="smallest"
          accessible
          accessibilityLabel={`${count.filledQuantity} ${label}`}
        >
          <CircleIndicators {...count} narrow darkInactive color="scoreBoardBaseIndicatorActive" />
          <Text fontSize="smallcopy" color="contentOnDark" textTransform="uppercase">
            {label}
          </Text>
        </Row>
      ))}
    </Row>
  );
}
