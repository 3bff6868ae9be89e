import { useEffect, useRef } from 'react';
import { type EmitterSubscription, Keyboard } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Box, type BoxProps } from '#/design-system/sportsbook/layout/Box';
import { Touchable, type TouchableProps } from '#/design-system/sportsbook/press/Touchable';
import { getPageHref } from '../routes/pageAddress';
import type { NavigateOptions, RouteParams } from '../router/routerTypes';
import { useNavigation } from '../router/useNavigation';
import type { AnchorRel, AnchorTarget } from './anchor';
import { getLinkHrefDetails } from './linkHrefDetails';

/** Runs an action when the keyboard has gone, or never if its component goes first. */
function useOnceKeyboardIsGone() {
  const waiting = useRef<EmitterSubscription>(undefined);
  useEffect(() => () => waiting.current?.remove(), []);

  return (action: () => void) => {
    waiting.current?.remove();
    waiting.current = Keyboard.addListener('keyboardDidHide', () => {
      waiting.current?.remove();
      action();
    });
    Keyboard.dismiss();
  };
}

export type LinkAnalyticsHandler = (
  href: string,
  title: string,
  target: AnchorTarget,
  route: string,
  parameters?: RouteParams,
) => void;

export interface LinkProps extends TouchableProps {
  /** The route that a press opens. Without one the link is a plain box. */
  route?: string | null;
  parameters?: RouteParams;
  navOptions?: NavigateOptions;
  /** For analytics. */
  title?: string;
  /** Called first on a press. */
  analyticsHandler?: LinkAnalyticsHandler;
  dismissKeyboardBeforeNavigateOnAndroid?: boolean;
  /** Draws nothing. */
  screenReaderOnly?: boolean;
  rel?: AnchorRel;
}

/** Opens a route of the app. */
export function Link({
  route,
  parameters,
  navOptions,
  title,
  analyticsHandler,
  onInteraction,
  dismissKeyboardBeforeNavigateOnAndroid = false,
  screenReaderOnly = false,
  rel,
  ...props
}: LinkProps) {
  const { navigate } = useNavigation();
  const onceKeyboardIsGone = useOnceKeyboardIsGone();

  if (screenReaderOnly) return null;
  // A box takes no notice of what it doesn't know.
  if (!route) return <Box {...(props as BoxProps)} />;

  function open(destination: string) {
    const details = getLinkHrefDetails(destination, parameters, title);
    analyticsHandler?.(details.href, details.title, details.target, destination, parameters);
    onInteraction?.();
    const go = () => navigate(destination, parameters ?? {}, navOptions ?? {});
    if (dismissKeyboardBeforeNavigateOnAndroid && isAndroidDevice && Keyboard.isVisible()) onceKeyboardIsGone(go);
    else go();
  }

  const href = getPageHref(route, parameters);
  return (
    <Touchable
      accessibilityRole="link"
      {...props}
      {...(href && { anchor: { href, rel } })}
      onInteraction={() => open(route)}
    />
  );
}
