/*
 * Links to the join route as a primary button and logs the navigation under that route's name.
 * Props are spread last, so a caller can replace the label, handler or route.
 */
import { RouteNames } from '#/config/routes/routeNames';
import { LinkAsButton, type LinkAsButtonProps } from '../buttons/LinkAsButton';
import { useHeaderNavigationLogger } from './useHeaderNavigationLogger';

/** Leads to the registration. */
export function JoinButton({ type = 'primary', ...props }: LinkAsButtonProps) {
  const logNavigation = useHeaderNavigationLogger(RouteNames.JOIN);
  return (
    <LinkAsButton
      type={type}
      route={RouteNames.JOIN}
      analyticsHandler={logNavigation}
      accessibilityLabel={QVLocalisedString('accessibility.header.join')}
      {...props}
    />
  );
}
