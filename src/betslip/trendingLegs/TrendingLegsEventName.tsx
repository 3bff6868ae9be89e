/*
 * Draws the name of a game with its first side and separator on one line and the second side
 * below, in the colour of secondary text. A name that can't be split is shown whole on up to two
 * lines.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getEventNameForTrendingLegs } from './getEventNameForTrendingLegs';

const EVENT_NAME_CONTAINER_WIDTH = 180;

/** The sides of a game on a line each. */
export function TrendingLegsEventName({ eventName }: { eventName: string }) {
  const { firstTeamName, separator, secondTeamName } = getEventNameForTrendingLegs(eventName);
  // All three parts are needed: with one side missing, the two-line layout would leave a gap or a
  // dangling separator.
  if (!firstTeamName || !separator || !secondTeamName) {
    return (
      <Text width={EVENT_NAME_CONTAINER_WIDTH} fontSize="smallcopy" color="subCopy" numberOfLines={2}>
        {eventName}
      </Text>
    );
  }
  // Only the first name shrinks, so the separator after it is still seen when the name is cut.
  return (
    <Column width={EVENT_NAME_CONTAINER_WIDTH}>
      <Row>
        <Text shrink fontSize="smallcopy" color="subCopy" numberOfLines={1}>
          {`${firstTeamName}\u00A0`}
        </Text>
        <Text fontSize="smallcopy" color="subCopy">
          {separator.trim()}
        </Text>
      </Row>
      <Text fontSize="smallcopy" color="subCopy" numberOfLines={1}>
        {secondTeamName}
      </Text>
    </Column>
  );
}
