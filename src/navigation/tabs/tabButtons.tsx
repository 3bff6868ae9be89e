import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { BottomNavigationAccountIcon } from './BottomNavigationAccountIcon';

const withIcon = (tabBarLabel: string, iconName: IconName): BottomTabNavigationOptions => ({
  tabBarLabel,
  tabBarIcon: ({ focused }) => <Icon name={iconName} size={17} fill={focused ? 'link' : 'copy'} />,
});

export const accountTabRouteConfig: BottomTabNavigationOptions = {
  tabBarLabel: QVLocalisedString('app.tabs.account'),
  tabBarIcon: ({ focused }) => <BottomNavigationAccountIcon focused={focused} />,
  tabBarButtonTestID: 'accountTab',
};
export const allSportsTabRouteConfig = withIcon(QVLocalisedString('app.tabs.allSports'), 'allSportsSearch');
export const casinoTabRouteConfig = withIcon(QVLocalisedString('app.tabs.casino'), 'casino');
export const exploreTabRouteConfig = withIcon(QVLocalisedString('app.tabs.explore'), 'explore');
export const h20TabRouteConfig = withIcon(QVLocalisedString('app.tabs.h20'), 'home');
export const homeTabRouteConfig = withIcon(QVLocalisedString('app.tabs.home'), 'home');
export const liveNowTabRouteConfig = withIcon(QVLocalisedString('app.tabs.live'), 'liveNow');
export const myBetsTabRouteConfig = withIcon(QVLocalisedString('app.tabs.myBets'), 'myBets');
export const promosTabRouteConfig = withIcon(QVLocalisedString('app.tabs.promos'), 'promos');
export const racingTabRouteConfig = withIcon(QVLocalisedString('app.tabs.racing'), 'horseRacing');
export const referAFriendTabRouteConfig = withIcon(QVLocalisedString('app.tabs.refer'), 'referAFriend');
