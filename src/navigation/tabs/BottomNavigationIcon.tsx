/*
 * Draws a tab's icon, in the link colour while its tab is focused, otherwise in copy.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';

export function BottomNavigationIcon({ focused, iconName }: { focused: boolean; iconName: IconName }) {
  return <Icon name={iconName} size={17} fill={focused ? 'link' : 'copy'} />;
}
