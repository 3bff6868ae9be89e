import { RouteNames } from '#/config/routes/routeNames';
import { useNavigationLogger } from '../router/useNavigationLogger';
import { LinkAsButton, type LinkAsButtonProps } from '../links/LinkAsButton';

/** Leads to the registration. */
export function JoinButton({ type = 'primary', ...props }: LinkAsButtonProps) {
  const logNavigation = useNavigationLogger('header', RouteNames.JOIN);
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
