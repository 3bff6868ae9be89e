/*
 * Lists the coming races as cards that link into the racing product. ListedContent fetches them
 * and covers loading, failure and an empty list, then calls back for each race with its index and
 * the total. The card turns the index into a position from 1, which serves both the analytics and
 * the spoken label. What is seen is split between the race's details and its time.
 */
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { StreamTag } from '#/design-system/shared/tags/StreamTag';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import type { LiveRace } from '../../model/inPlaySlice';
import { RaceTime } from '../../races/RaceTime';
import { omitTrackCountry, ONE_HOUR_IN_MINUTES, renderLocalRaceStartTime } from '../../races/racingTime';
import { ListedContent } from './ListedContent';

/**
 * Just the fields the label reads, so a caller needs no complete LiveRace.
 */
type Race = Pick<LiveRace, 'trackName' | 'raceNumber' | 'country' | 'flag' | 'mtp' | 'postTime' | 'hasVideo'>;

/** A race in words, for who can't see its card. */
function createRacingCardLabel(race: Race, position: number, total: number): string {
  const { trackName, raceNumber, country, flag, mtp, postTime, hasVideo } = race;
  // Position 1 of 2 at 'USA - Belmont Park' in race 3 begins "Link 1 of 2:, Belmont Park, Race 3".
  // The country is dropped from the track's name because it follows as a part of its own.
  const place = [`Link ${position} of ${total}:`, omitTrackCountry(trackName), `Race ${raceNumber}`];
  const stream = QVLocalisedString(`liveRacing.accessibility.stream.${hasVideo ? 'available' : 'unavailable'}`);
  // The comparison is strict, so a race exactly ONE_HOUR_IN_MINUTES away still counts down in
  // minutes. One further off gives its local start time.
  const time =
    mtp > ONE_HOUR_IN_MINUTES
      ? QVLocalisedString('liveRacing.accessibility.raceTime.time', { mins: renderLocalRaceStartTime(postTime) })
      : QVLocalisedString('liveRacing.accessibility.raceTime.minutesLeft', {
          minutesLeft: `${mtp} ${mtp === 1 ? 'MINUTE' : 'MINUTES'}`,
        });
  // Only the parts of the place are joined with commas. The stream and time texts are appended as
  // they are, so any separator before them has to come from the localised strings.
  return `${[...place, flag?.alt ?? country].join(', ')}${stream}${time}`;
}

const flagStyle = { width: 16, height: 16 };

/**
 * The flag and the stream tag are each left out when the race has none. The country's text fills
 * the row between them, which pushes the tag to the far end.
 */
const RacingDetail = ({ race }: { race: LiveRace }) => (
  <Column paddingX="screenEdge" paddingY="base" gap="smaller">
    <Text color="link" fontSize="subheading" numberOfLines={1}>
      {omitTrackCountry(race.trackName)}
    </Text>
    <Text>{QVLocalisedString('upcomingRaces.details.raceNum', { raceNumber: String(race.raceNumber) })}</Text>
    <Row alignChildren="center" gap="smaller">
      {race.flag && <Image imageEntity={race.flag} resizeMode="contain" style={flagStyle} />}
      <Text fill color="subCopy">
        {race.country}
      </Text>
      {race.hasVideo && <StreamTag />}
    </Row>
  </Column>
);

function RacingCard({ race, position, total }: { race: LiveRace; position: number; total: number }) {
  const { analytics } = useDependencies();
  // The position is part of the module's name here, as in 'live_racing:1' for the first card.
  const logPress = () =>
    analytics.log(EventNames.NAVIGATED_TO, {
      eventCategory: EventCategories.NAVIGATION,
      eventLabel: race.trackName,
      module: `live_racing:${position}`,
      destinationScreenName: race.racePath,
    });
  // The race's path travels as a parameter of the one racing route, and the label describes the
  // whole card in a single phrase.
  return (
    <Link
      route={RouteNames.RACING}
      parameters={{ pathExtension: race.racePath }}
      analyticsHandler={logPress}
      marginBottom="siblingSpace"
      backgroundColor="content"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="internal"
      accessibilityLabel={createRacingCardLabel(race, position, total)}
    >
      <RacingDetail race={race} />
      <RaceTime race={race} isStacked />
    </Link>
  );
}

/** The races that start next, each with the way into the racing product. */
export const RacingContent = () => (
  <ListedContent<LiveRace>
    eventTypeId={EventTypeId.RACING}
    renderItem={(race, index, total) => <RacingCard race={race} position={index + 1} total={total} />}
  />
);
