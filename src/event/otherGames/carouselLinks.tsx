/*
 * Provides the links that game cards and the carousel's closing tile use, along with the analytics
 * for each. A card is a real link, whose address is built from the event id and handed to the
 * logger as the destination. The closing tile is a button instead: it logs the press, then opens a
 * modal with the list it was given.
 */
import type { ReactNode } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { AVB_EVENT } from '#/services/documents/content';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useEventURLCreator } from '#/navigation/urls/urlCreatorHooks';

// Where the cards of a scoreboard carousel lead.

export const toEventFromCarouselLogger = ({ log }: Pick<Analytics, 'log'>, destinationScreenName: string) =>
  log(EventNames.NAVIGATED_TO, {
    eventCategory: EventCategories.NAVIGATION,
    eventLabel: 'event',
    module: ModuleNames.SCOREBOARD_CAROUSEL,
    destinationScreenName,
  });

/** Opens the event of a card in place of the one on screen. */
export function EventLink({ eventId, children }: { eventId: number; children: ReactNode }) {
  // `replace` is true on native platforms only: there, moving from game A to game B is to put B in
  // A's place rather than on top of it.
  const { analytics } = useDependencies();
  return (
    <Link
      {...useEventURLCreator(eventId, AVB_EVENT)}
      navOptions={{ replace: isNative }}
      analyticsHandler={(href) => toEventFromCarouselLogger(analytics, href)}
    >
      {children}
    </Link>
  );
}

/** The last tile: all events of the competition. */
export function ScoreboardBookEnd({ eventList }: { eventList: object }) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  function openEventList() {
    analytics.log(EventNames.EVENT_HEADER_OPENED, {
      eventCategory: EventCategories.NAVIGATION,
      eventLabel: 'event_navigation',
      module: ModuleNames.SCOREBOARD_CAROUSEL,
      destinationScreenName: '',
    });
    // The modal gets the very list the carousel was drawn from. The carousel draws this tile only
    // once that list exists, so no check is needed here.
    navigate(RouteNames.EVENT_TO_EVENT_MODAL, { modalLayoutProps: eventList });
  }
  // The height of 80 equals the minimum height of the game cards next to it.
  return (
    <Touchable
      effect="opacity"
      width={80}
      height={80}
      borderRadius={4}
      alignChildren="center"
      contentPosition="center"
      backgroundColor="scoreBoardBookendBackground"
      accessibilityRole="button"
      onInteraction={openEventList}
    >
      <Text textAlign="center" opacity={0.9}>
        {QVLocalisedString('scoreboard.bookend.label')}
      </Text>
    </Touchable>
  );
}
