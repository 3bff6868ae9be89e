/*
 * Draws one race as a pressable card: track details on top, runners in the middle, the start time
 * at the bottom, all inside a link to the race. A highlight description on the record gives the
 * card a prominent background, and the same boolean goes to the details so that their texts and
 * icons change colour with it. The runners and the time take no part in the highlight. A press
 * logs the card's place in the list along with where it leads.
 */
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { RowDivider } from '#/design-system/sportsbook';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';
import { Link } from '#/navigation/links/Link';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import { JockeySilk } from './JockeySilk';
import { RaceTime } from './RaceTime';
import { omitTrackCountry } from './racingTime';

/**
 * For cards that share a row; a card alone gets 100% instead.
 */
export const RACE_CARD_WIDTH = 290;
/**
 * Read by UpcomingRaces as the minimum height of its strip. The card doesn't set its own height
 * from it and grows with its runners.
 */
export const RACE_CARD_HEIGHT = 349;
const RUNNER_HEIGHT = 67;
const FLAG_SIZE = 16;

/**
 * The top part of the card. The flag and the icons each hang on an optional field of their own,
 * and their row has a minimum height, so a card without them doesn't end up shorter than its
 * neighbours.
 */
function UpcomingRacesDetails({ race, isHighlighted }: { race: UpcomingRaceRecord; isHighlighted: boolean }) {
  const { trackName, raceNumber, location, promos, video, highlighted } = race;
  // On the prominent background the title and the other texts share the colour for dark
  // backgrounds; on a plain card the title has the heading colour and the rest the copy colour.
  const color = isHighlighted ? 'copyDarkBackground' : 'copy';
  const titleColor = isHighlighted ? 'copyDarkBackground' : 'heading';
  return (
    <Column padding="base" gap="smaller">
      <Row alignChildren="center" gap="small">
        <Text fontVariation="bold" color={titleColor} numberOfLines={1} shrink>
          {omitTrackCountry(trackName)}
        </Text>
        {isHighlighted && (
          <Tag title={highlighted?.description ?? ''} backgroundColour="newTag" textColour="newTagText" />
        )}
      </Row>
      <Text color={color}>{QVLocalisedString('upcomingRaces.details.raceNum', { raceNumber: raceNumber ?? '' })}</Text>
      <Row minHeight={22} alignChildren="center" gap="smaller">
        {location?.flag !== undefined && (
          <Image
            imageEntity={location.flag as ImageEntity}
            resizeMode="contain"
            style={{ width: FLAG_SIZE, height: FLAG_SIZE }}
          />
        )}
        <Text fill color={color}>
          {location?.country}
        </Text>
        {!!promos?.length && <Icon name="promoTag" size={17} fill={color} />}
        {video?.liveStreaming && <Icon name="streamTag" size={17} fill={color} />}
        {video?.onZmr && <Icon name="Qvtv" width={24} height={16} fill={titleColor} />}
      </Row>
    </Column>
  );
}

/**
 * One horse of the card. The row's height is fixed and the name and the jockey are each cut to one
 * line, so long names can't stretch it; the name fills the room that the tag and the odds leave.
 */
function UpcomingRacesRunner({ runner }: { runner: UpcomingRaceRecord['bettingInterests'][number] }) {
  // Without currentOdds the empty object keeps the destructuring from throwing. With only one side
  // given, the other counts as 1: a numerator of 5 alone reads as 5 to 1. The text is drawn only
  // if currentOdds exists, so a horse without odds doesn't show 1 to 1.
  const { numerator = 1, denominator = 1 } = runner.currentOdds ?? {};
  return (
    <Row height={RUNNER_HEIGHT} alignChildren="center" paddingRight="base">
      <JockeySilk runner={runner} />
      <Column fill gap="smaller">
        <Row alignChildren="center" gap="small">
          <Text fill fontVariation="bold" numberOfLines={1}>
            {runner.horseName}
          </Text>
          {runner.isFavorite && (
            <Tag
              title={QVLocalisedString('upcomingRaces.details.favorite')}
              backgroundColour="newTag"
              textColour="newTagText"
            />
          )}
          {/* Until a race can be bet on, its horses may have none. */}
          {runner.currentOdds && (
            <Text
              fontVariation="bold"
              accessibilityLabel={QVLocalisedString('upcomingRaces.accessibility.odds', { numerator, denominator })}
            >
              {QVLocalisedString('upcomingRaces.details.odds', { numerator, denominator })}
            </Text>
          )}
        </Row>
        <Text fontSize="smallcopy" color="subCopy" numberOfLines={1}>
          {QVLocalisedString('upcomingRaces.details.jockey', { jockey: runner.jockey })}
        </Text>
      </Column>
    </Row>
  );
}

interface UpcomingRacesCardProps {
  race: UpcomingRaceRecord;
  /** From 1. */
  position: number;
  /** A card that stands alone takes the whole width. */
  isOnlyItem: boolean;
}

/** A horse race that is about to start, and the way to it. */
export function UpcomingRacesCard({ race, position, isOnlyItem }: UpcomingRacesCardProps) {
  const { analytics } = useDependencies();
  // The runners keep the order of bettingInterests, with a divider before each but the first.
  // Their key is biNumber, which therefore has to be unique within a race.
  const { racePath, trackName, bettingInterests, highlighted } = race;
  // An empty description counts as no highlight, so the tag in the details doesn't appear with an
  // empty title.
  const isHighlighted = Boolean(highlighted?.description);
  // The label takes the track name as it comes, while the card shows it without the country: "USA
  // - Saratoga racing" in the log, "Saratoga" on the card. The destination is built from the same
  // route and racePath as the link below, so the two have to change together.
  const logPress = () =>
    analytics.log(EventNames.NAVIGATED_TO, {
      eventCategory: EventCategories.NAVIGATION,
      eventLabel: `${trackName} racing`,
      module: ModuleNames.LIVE_RACING_HOME,
      destinationScreenName: `/${RouteNames.RACING}/${racePath}`,
      position,
    });
  return (
    <Link
      route={RouteNames.RACING}
      parameters={{ pathExtension: racePath }}
      analyticsHandler={logPress}
      width={isOnlyItem ? '100%' : RACE_CARD_WIDTH}
      borderWidth={1}
      borderColor="default"
      borderRadius="default"
      overflow="hidden"
      backgroundColor={isHighlighted ? 'prominentCardBannerColor' : 'content'}
    >
      <UpcomingRacesDetails race={race} isHighlighted={isHighlighted} />
      <Column fill backgroundColor="content">
        {bettingInterests.map((runner, index) => (
          <Column key={`Runner-${runner.biNumber}`}>
            {index > 0 && <RowDivider />}
            <UpcomingRacesRunner runner={runner} />
          </Column>
        ))}
      </Column>
      <RaceTime race={race} />
    </Link>
  );
}
