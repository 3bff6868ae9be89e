import { RouteNames } from '#/config/routes/routeNames';
import { mapIdToIcon } from '#/config/sports/sportsIcons';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import type { Competition } from '../../world/worldTypes.ts';

/** Leads to the page that editors have put together for a league. */
export function linkToLeague({ competitionId, eventTypeId, name }: Competition): LinkDetails {
  const customPageId = formatStringToSafePathComponent(name);
  return {
    id: competitionId,
    linkType: SupportedLinkTypes.IN_APP,
    linkIdentifier: { appPageId: RouteNames.CUSTOM_CMS_PAGE, customPageId, options: { title: name, customPageId } },
    iconId: mapIdToIcon(eventTypeId),
  };
}
