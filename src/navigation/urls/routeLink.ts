import type { RouteName } from '#/config/routes/routeNames';

/** The parameter under which a link carries the title of the screen that it opens. */
export const NextScreenTitleKey = 'nextScreenTitle';

/** A place of the app, as a `Link` takes it. */
export interface RouteLink {
  /** Null when there is no such place: the text is shown without a link. */
  route: RouteName | null;
  title?: string;
  parameters?: Readonly<Record<string, string>>;
}

export const NULL_ROUTE: RouteLink = { route: null };
