/*
 * Draws the strip at the foot of a race card: the start time, the words that explain it and an
 * arrow. getRacingTime decides both the texts and the urgency, so no time rule is kept here; the
 * highlight flag is turned into one colour that the two texts and the arrow share.
 */
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import { getRacingTime } from './racingTime';

interface RaceTimeProps {
  race: Pick<UpcomingRaceRecord, 'postTime' | 'mtp'>;
  /** The time stands above what it means, not before it. */
  isStacked?: boolean;
}

/** When a race starts; the way to it. */
export function RaceTime({ race, isStacked = false }: RaceTimeProps) {
  const { localTime, additionalText, textHighlight } = getRacingTime(race);
  // At 2 minutes to post the flag is true and all three parts take the alert colour; at 3 they
  // still have the link colour.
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
      <Box fill direction={isStacked ? 'column' : 'row'} gap="smaller">
        <Text fontVariation="bold" color={color}>
          {localTime}
        </Text>
        <Text shrink color={color}>
          {additionalText}
        </Text>
      </Box>
      <LinkArrow color={color} />
    </Row>
  );
}
