import { RouteNames } from '#/config/routes/routeNames';

/** How a link is read out: the referral page has a name that says more than its title. */
export const getAccessibilityLabelModifier = (url: string | undefined, title: string): string =>
  url === `/${RouteNames.REFER}` ? QVLocalisedString('accessibility.referAFriend') : title;
