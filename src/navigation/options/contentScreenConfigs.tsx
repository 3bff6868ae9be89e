import { capitalise, sanitizeURLPart } from '#/config/text/displayWords';
import { CompetitionHeaderRight, EventHeaderButtons, SportsHeaderRight } from '../headers/contextualSearchButtons';
import { CustomPageHeaderRight } from '../headers/CustomPageHeaderRight';
import { EventHeader } from '../headers/EventHeader';
import { exploreHeaderRight } from '../headers/exploreHeaderRight';
import { ZibAIHeader } from '../headers/ZibAIHeader';
import type { RouteParams } from '../router/routerTypes';
import { eventIdFromEventNameURLPart } from '../urls/eventIdFromEventNameURLPart';
import { NextScreenTitleKey } from '../urls/routeLink';
import { closeButton, screenConfig, standsOverTabs, textOf, withoutHeader } from './screenConfig';

/** The title that the link gave, the empty one too, or the words of the competition's address. */
function getCompetitionTitle(params: RouteParams): string {
  const given = params[NextScreenTitleKey];
  return given == null ? capitalise(sanitizeURLPart(textOf(params.competitionName))) : String(given);
}

export const homeScreenRouteConfig = withoutHeader;
export const h20ScreenRouteConfig = { title: QVLocalisedString('app.tabs.h20'), headerShadowVisible: false };
export const liveScreenRouteConfig = { title: 'Live Now' };
export const allSportsScreenRouteConfig = { title: 'All Sports', headerShadowVisible: false };
export const parlayHubScreenRouteConfig = { title: QVLocalisedString('parlayHub.title'), headerShown: false };
export const kelvoraRouteConfig = withoutHeader;

export const sportScreenRouteConfig = screenConfig(({ params }) => {
  const sportName = textOf(params.eventTypeName);
  return {
    title: capitalise(sportName.replace('-', ' ')),
    headerRight: () => <SportsHeaderRight sportName={sportName} />,
  };
});

export const competitionScreenRouteConfig = screenConfig(({ params }) => {
  const title = getCompetitionTitle(params);
  return {
    title,
    headerRight: () => (
      <CompetitionHeaderRight
        competitionName={textOf(params.competitionName)}
        eventTypeName={params.eventTypeName as string | undefined}
        nextScreenTitle={title}
      />
    ),
  };
});

export const eventScreenRouteConfig = screenConfig(({ params }) => {
  const competitionTitle = getCompetitionTitle(params);
  const eventId = eventIdFromEventNameURLPart(textOf(params.eventName));
  return {
    // Without one the container would show the route's name.
    title: '',
    ...(eventId &&
      competitionTitle && {
        headerTitle: () => <EventHeader eventId={String(eventId)} competitionName={competitionTitle} />,
      }),
    headerRight: () => <EventHeaderButtons eventId={eventId} />,
  };
});

export const customCMSPageScreenRouteConfig = screenConfig(({ params }) => ({
  title: textOf(params[NextScreenTitleKey]),
  headerRight: () => <CustomPageHeaderRight customPageId={textOf(params.customPageId)} />,
}));

export const exploreScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('app.tabs.explore'),
  headerRight: () => exploreHeaderRight(!standsOverTabs(navigation), navigation),
}));

export const exploreModalRouteConfig = screenConfig(({ navigation }) => ({
  title: '',
  headerRight: closeButton(navigation),
}));

export const searchScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: 'Search',
  headerShadowVisible: false,
  // Not in the search's own style: that is for a light ground, and can't be read on the header's.
  headerRight: closeButton(navigation),
}));

export const upcomingRacesRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('upcomingRaces.screen.title'),
  headerShadowVisible: false,
  headerRight: closeButton(navigation),
}));

export const zibAiRouteConfig = screenConfig(({ navigation }) => ({
  title: 'ZibAI',
  header: () => <ZibAIHeader navigation={navigation} />,
}));

export const dduiModalScreenRouteConfig = withoutHeader;
export const eventModalScreenRouteConfig = withoutHeader;
export const eventToEventModalScreenRouteConfig = withoutHeader;
export const marketBlurbModalScreenRouteConfig = withoutHeader;
