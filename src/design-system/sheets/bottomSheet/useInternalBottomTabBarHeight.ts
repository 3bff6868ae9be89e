import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeInsets } from '../useSafeInsets';

/** What lies below the caller: the tab bar around it or, outside of any tabs, the system's own bar. */
export function useInternalBottomTabBarHeight(): number {
  const tabBarHeight = useContext(BottomTabBarHeightContext);
  const { bottom } = useSafeInsets();
  return tabBarHeight || bottom;
}
