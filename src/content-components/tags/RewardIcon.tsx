/*
 * Draws a reward's icon from a remote address when one is given, and from the app's token icons
 * otherwise.
 */
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { type IconSize, styleUtils } from '#/design-system/styles/styleUtils';
import { RemoteUrlSvgIcon } from '#/design-system/shared/icons/RemoteUrlSvgIcon';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';

interface RewardIconProps {
  iconName: TokenIconName;
  /** A drawing that the rewards service names; it goes first. */
  remoteIconUrl?: string;
  size?: IconSize;
  color?: ColorToken;
  /** In points, of the remote drawing only. */
  width?: number;
  height?: number;
}

export function RewardIcon({ iconName, remoteIconUrl, size = 'md', color, width, height }: RewardIconProps) {
  // Built before the address is looked at, because it serves twice: as the whole result without an
  // address, and as the fallback of the remote drawing.
  const icon = <TalvoraIcon iconName={iconName} size={size} color={color} testID="generosity-reward-icon" />;
  if (!remoteIconUrl) return icon;
  // Stands in for whichever of `width` and `height` is missing, each on its own: with only
  // `width={40}`, the height still comes from `size`.
  const pixels = styleUtils.getIconSize(size);
  return <RemoteUrlSvgIcon src={remoteIconUrl} width={width ?? pixels} height={height ?? pixels} fallback={icon} />;
}
