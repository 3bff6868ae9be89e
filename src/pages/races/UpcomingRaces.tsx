/*
 * Lays out race cards in a horizontal scroller below a line of information, with a button to the
 * racing page if asked for. The number of races decides the width: a single card fills the row,
 * several keep their fixed width and scroll. The hasMoreButton flag moves the borders as well as
 * adding the button. Both a drag of the strip and a press of the button are logged.
 */
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { useSmallOrNativeDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useScrollLog } from '#/design-system/sportsbook/lists/useScrollLog';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ToggleMoreButton } from '#/markets/rows/parts/ToggleMoreButton';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import { RACE_CARD_HEIGHT, UpcomingRacesCard } from './UpcomingRacesCard';

/**
 * A minimum and not a fixed height: the text may take two lines, and the row can grow with them.
 */
const BLURB_HEIGHT = 54;

/**
 * The top border comes with the more button, as UpcomingRaces passes that flag on; the bottom one,
 * towards the cards, is there in both cases.
 */
const UpcomingRacesBlurb = ({ hasTopBorder }: { hasTopBorder: boolean }) => (
  <Row
    minHeight={BLURB_HEIGHT}
    backgroundColor="cardHighlight"
    borderTopWidth={hasTopBorder ? 1 : 0}
    borderTopColor="internal"
    borderBottomWidth={1}
    borderBottomColor="internal"
    alignChildren="center"
    paddingX="screenEdge"
    gap="small"
  >
    <Icon name="information" size={17} fill="copy" />
    <Text shrink fontSize="smallcopy" numberOfLines={2}>
      {QVLocalisedString('upcomingRaces.marketBlurb')}
    </Text>
  </Row>
);

interface UpcomingRacesProps {
  races: readonly UpcomingRaceRecord[];
  /** Has the way to all races under it. */
  hasMoreButton?: boolean;
}

/** The next races, side by side. */
export function UpcomingRaces({ races, hasMoreButton = false }: UpcomingRacesProps) {
  // Handed to onScrollEndDrag, so it runs when the customer lets go of the strip, not when code
  // scrolls it.
  const logScroll = useScrollLog({
    eventName: EventNames.UPCOMING_RACES_SCROLLED,
    module: ModuleNames.LIVE_RACING_HOME,
  });
  // For one race the content container gets a width of 100%, which the card's own 100% is measured
  // against; for two or more it grows with its cards. With no races the blurb still stands above
  // an empty strip.
  const isOnlyItem = races.length === 1;
  // The hook comes first in the expression so that it runs on each render; with hasMoreButton in
  // front, && could skip it and upset the order of hooks.
  const hasBottomBorder = useSmallOrNativeDisplayOnly() && !hasMoreButton;
  return (
    <Column
      backgroundColor="content"
      marginBottom="siblingSpace"
      shadow={{ orientation: 'down', blur: 4 }}
      borderBottomWidth={hasBottomBorder ? 1 : 0}
      borderBottomColor="internal"
    >
      <UpcomingRacesBlurb hasTopBorder={hasMoreButton} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        onScrollEndDrag={logScroll}
        contentContainerStyle={[
          { minHeight: RACE_CARD_HEIGHT, paddingVertical: 12, paddingHorizontal: 16, gap: 8 },
          isOnlyItem && { width: '100%' },
        ]}
      >
        {races.map((race, index) => (
          <UpcomingRacesCard key={race.id} race={race} position={index + 1} isOnlyItem={isOnlyItem} />
        ))}
      </ScrollView>
      {hasMoreButton && <MoreRacesButton />}
    </Column>
  );
}

function MoreRacesButton() {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  // The press is logged before the navigation starts, so the event doesn't depend on this button
  // still being mounted.
  function openRacing() {
    analytics.log(EventNames.UPCOMING_RACES_MODAL_OPENED, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: 'upcomingRaces',
      module: ModuleNames.LIVE_RACING_HOME,
    });
    navigate(RouteNames.RACING);
  }
  return (
    <Box borderTopWidth={1} borderTopColor="default">
      <ToggleMoreButton label={QVLocalisedString('upcomingRaces.screen.openButton')} showBorder onPress={openRacing} />
    </Box>
  );
}
