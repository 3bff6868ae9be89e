import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { Touchable, type TouchableProps } from '#/design-system/sportsbook/press/Touchable';
import { AnchorTarget } from './anchor';
import { checkForExternalUrl } from './checkForExternalUrl';
import { opensOutside } from './opensOutside';

export interface HyperLinkProps extends TouchableProps {
  href: string;
  /** Of the web view that opens, and for analytics. */
  title?: string;
  /** For analytics, and for the anchor of the web site. */
  target?: AnchorTarget;
  /** The page needs the customer's login: it opens in the account web view. */
  requiresAuth?: boolean;
  shouldNotRedirect?: boolean;
  withIGTWorkaround?: boolean;
  /** Called first on a press. */
  analyticsHandler?: (href: string, title: string, target: AnchorTarget, routeName: string) => void;
}

/** Opens a web address, in the app's own web view or outside the app. */
export function HyperLink({
  href,
  title = '',
  target = AnchorTarget.BLANK,
  requiresAuth = false,
  shouldNotRedirect,
  withIGTWorkaround,
  analyticsHandler,
  onInteraction,
  ...props
}: HyperLinkProps) {
  const { internalNavigationForUrl, router } = useDependencies().router;
  /** A web view hands the app's own pages back to the app. A browser has none, and a window of its own would begin anew. */
  const findOwnPage = () =>
    isWeb && !shouldNotRedirect && !checkForExternalUrl(href) ? internalNavigationForUrl(href) : null;

  function open() {
    const route = requiresAuth ? RouteNames.ACCOUNT_WEBVIEW : RouteNames.WEB_VIEW_MODAL;
    analyticsHandler?.(href, title, target, route);
    const page = findOwnPage();
    if (page) router.navigate(page.name, page.params);
    else if (opensOutside(href)) void openExternalUrl(href);
    else router.navigate(route, { title, uri: href, shouldNotRedirect, withIGTWorkaround });
    onInteraction?.();
  }

  return (
    <Touchable
      accessibilityRole="link"
      {...props}
      {...(isWeb && href && { anchor: { href, target } })}
      onInteraction={open}
    />
  );
}
