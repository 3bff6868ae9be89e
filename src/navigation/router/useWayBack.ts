import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useNavigation } from './useNavigation';

/** Closes the screen that the caller is drawn in; nothing where no other lies below it. */
export function useWayBack(): (() => void) | undefined {
  const { goBackWithinSite } = useNavigation();
  const screen = useContext(NavigationRouteContext);
  const [first] = useContext(NavigationContext)?.getState().routes ?? [];
  return screen && screen.key === first?.key ? undefined : goBackWithinSite;
}
