import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import { getRacingTime } from './racingTime';

/** When a race starts; the way to it. */
export function RaceTime({ race }: { race: Pick<UpcomingRaceRecord, 'postTime' | 'mtp'> }) {
  const { localTime, additionalText, textHighlight } = getRacingTime(race);
  const color = textHighlight ? 'alert' : 'link';
  return (
    <Row
      backgroundColor="cardHighlight"
      borderTopWidth={1}
      borderTopColor="internal"
      padding="base"
      gap="smaller"
      alignChildren="center"
    >
      <Text fontVariation="bold" color={color}>
        {localTime}
      </Text>
      <Text fill color={color}>
        {additionalText}
      </Text>
      <LinkArrow color={color} />
    </Row>
  );
}
