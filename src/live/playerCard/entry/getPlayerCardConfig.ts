/*
 * Decides whether a player has a card and supplies the function that opens it. The decision is
 * made at once from the feature flags and the request, while the lookups in the store, the
 * analytics event and the navigation wait until the card is opened. One flag then chooses between
 * a screen of the app and a page in the explore modal. Both routes log the event before they
 * navigate.
 */
import { EventCategories, EventLabel, EventNames, ModuleNames } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import type { PlayerCardConfig, PlayerCardRequest } from '#/content-components/players/playerCard';
import {
  getEventLabelFromAccessPoint,
  getMarketTypeByIdOrName,
  getSportByEventId,
  mapCompetitionToAlias,
} from './playerCardLookups';

type SportsbookContext = Pick<Dependencies, 'analytics' | 'featureFlags' | 'router' | 'store'>;

interface OwnedRequest extends PlayerCardRequest {
  sportsbookContext: SportsbookContext;
}

/**
 * One shared answer for all refusals. Its openPlayerCard does nothing, so a caller may call it
 * without testing enabled first.
 */
const noCard: PlayerCardConfig = { enabled: false, openPlayerCard: () => undefined };

/** Whether a player has a card, and what opens it. */
export function getPlayerCardConfig(request: OwnedRequest): PlayerCardConfig {
  const { competitionName, selectionId, playerId, eventId, sportsbookContext } = request;
  const { featureFlags } = sportsbookContext;
  const hasOwnScreen = Boolean(featureFlags.get(Flag.ENABLE_QUORVEL_EXPLORE_V2));
  const linking = featureFlags.get(Multivariant.PLAYER_HEADSHOT_LINKING);
  // Lower case, because it is the key into supportedCompetitions: "NBA Matches" becomes "nba", and
  // a name without an alias is just put in lower case.
  const alias = mapCompetitionToAlias(competitionName ?? '').toLowerCase();
  const competitionCode = linking ? linking.supportedCompetitions?.[alias] : undefined;
  // A card needs a supported competition, an event, and a selection or a player. The competition
  // code is required for both routes, although navigateV2 makes no use of it. With the own screen
  // switched on, platforms that are not native get no card at all, not the older page.
  if (!competitionCode || !(selectionId || playerId) || !eventId || (hasOwnScreen && !isNative)) return noCard;
  return {
    enabled: true,
    openPlayerCard: () => (hasOwnScreen ? navigateV2(request) : navigateV1(request, competitionCode)),
  };
}

/**
 * The context is split off, so request holds the caller's fields alone.
 */
function navigateV2({ sportsbookContext: { analytics, router, store }, ...request }: OwnedRequest) {
  const { competitionName, selectionId, playerId, playerName, eventId, accessPoint } = request;
  // Undefined if the store does not hold the event; the navigation goes ahead without a sport.
  const sport = getSportByEventId(store.getState(), eventId)?.analyticsSlug;
  // Not put in lower case here: names without an alias keep their spelling.
  const competition = mapCompetitionToAlias(competitionName);
  analytics.log(EventNames.NAVIGATED_TO, () => ({
    competition,
    destinationUrl: RouteNames.PLAYER_PROPS,
    eventLabel: getEventLabelFromAccessPoint(accessPoint),
    module: ModuleNames.PLAYER_CARD,
    sport,
  }));
  void router.router.navigate(RouteNames.PLAYER_PROPS, {
    selectionId,
    playerId,
    eventTypeName: sport,
    competitionName: competition,
    playerName,
    module: ModuleNames.COUPON,
    eventId,
    marketType: getMarketTypeByIdOrName(store, request),
  });
}

/** The page of the explore site, in a web view. */
function navigateV1({ sportsbookContext: { analytics, router }, selectionId }: OwnedRequest, competitionCode: string) {
  // URLSearchParams escapes the values. The finished path goes unchanged to both analytics and the
  // modal, so the two agree.
  const query = new URLSearchParams({ comp: competitionCode, selectionId: String(selectionId ?? ''), header: 'false' });
  const destinationUrl = `star-players?${query.toString()}`;
  analytics.log(EventNames.NAVIGATED_TO, () => ({
    eventLabel: EventLabel.PLAYER_HEADSHOT,
    eventCategory: EventCategories.NAVIGATION,
    destinationUrl,
    module: ModuleNames.COUPON,
  }));
  void router.router.navigate(RouteNames.EXPLORE_MODAL, { pathExtension: destinationUrl });
}
