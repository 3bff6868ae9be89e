import { useDependencies } from '#/config/dependencies/DependencyContext';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { isMockEnvironment } from '#/config/environment/mockServer';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { isCustomerAwaited } from '#/config/session/sessionSelectors';
import { isLocalStorageAvailable } from '#/config/storage/isLocalStorageAvailable';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { useStateSelector } from '#/store/useStateSelector';
import { lazyPart } from '../frame/lazyPart';
import { useNavigationLogger } from '../router/useNavigationLogger';
import { LinkAsButton, type LinkAsButtonProps } from '../links/LinkAsButton';

const TestModeLoginButton = lazyPart(async () => (await import('./TestModeLoginButton')).default);

/**
 * Leads to the log-in. Without a store on the device nobody could stay logged in: then it is disabled, as it is while a
 * customer of last time is looked for.
 */
export function LoginButton({ type = 'secondary', text, ...props }: LinkAsButtonProps) {
  const { runtimeEnv } = useDependencies();
  const isAwaited = useStateSelector(isCustomerAwaited);
  const logNavigation = useNavigationLogger('header', RouteNames.LOGIN);
  // Only a shell can start a session by itself.
  if (isNative && isMockEnvironment(runtimeEnv.target)) {
    // The second mock server has a log-in as customers know it.
    const isMocked = runtimeEnv.target === EnvironmentFlag.LOCAL_MOCKS;
    return <TestModeLoginButton {...props} type={type} text={isMocked ? 'Mock Log in' : text} />;
  }
  return (
    <LinkAsButton
      type={type}
      route={RouteNames.LOGIN}
      text={text}
      analyticsHandler={logNavigation}
      {...props}
      disabled={isAwaited || !isLocalStorageAvailable(errorReporting.captureMessage)}
    >
      {isAwaited ? <ProgressView /> : undefined}
    </LinkAsButton>
  );
}
