/*
 * Draws a named icon, in the link colour while its tab is focused.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';

export function BottomNavigationIcon({ focused, iconName }: { focused: boolean; iconName: string }) {
  return <Icon name={iconName} size={17} fill={focused ? 'link' : 'copy'} />;
}
