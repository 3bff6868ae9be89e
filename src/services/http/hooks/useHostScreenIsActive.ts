import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { useOutsideState } from '#/config/rendering/useOutsideState';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { isInBackground } from '#/config/session/sessionSelectors';

/**
 * Whether the customer is on the screen that the component was first drawn on, and hasn't left the app. By focus or, where
 * the flag is off, by the name of the current route, so that two stacked screens of one route both count.
 */
export function useHostScreenIsActive(): boolean {
  const { featureFlags, router, store } = useDependencies();
  const navigation = useContext(NavigationContext);
  const [screen] = useState(() => {
    if (navigation && featureFlags.get(Flag.SPRAVEN_POLLING_WITH_USE_IS_FOCUSED)) {
      return {
        isActive: () => navigation.isFocused(),
        subscribe(listener: () => void) {
          const stops = [navigation.addListener('focus', listener), navigation.addListener('blur', listener)];
          return () => stops.forEach((stop) => stop());
        },
      };
    }
    const hostRoute = router.router.getState()?.name;
    return {
      isActive: () => router.router.getState()?.name === hostRoute,
      subscribe: (listener: () => void) => router.router.subscribe(listener),
    };
  });
  const isInFront = useOutsideState(screen.subscribe, screen.isActive);
  const isAway = () => isInBackground(store.getState());
  return !useOutsideState(store.subscribe, isAway) && isInFront;
}
