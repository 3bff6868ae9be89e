/*
 * Draws the red zone icon with a localised title, or nothing while the flag is false or not given.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isNative } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';

interface RedZoneTagProps {
  isInRedzone?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Beside the live tag: a team is close to scoring. */
export function RedZoneTag({ isInRedzone, style }: RedZoneTagProps) {
  // Read before the early return, because React needs the same hooks in the same order on each
  // render, also when the flag changes.
  const { smaller } = useStyleTheme().spacing;
  if (!isInRedzone) return null;
  return (
    <Icon
      name="redZoneTag"
      width={21}
      height={16}
      fill="copyDarkBackground"
      title={QVLocalisedString('event.status.liveTagTitle')}
      testID={isNative ? 'details-red-zone-tag' : 'redZoneTagIcon'}
      style={[{ marginLeft: smaller }, style]}
    />
  );
}
