import { type IconSize, styleUtils } from '#/design-system/styles/styleUtils';
import { RemoteUrlSvgIcon } from '#/design-system/shared/small/RemoteUrlSvgIcon';
import { TalvoraIcon } from '#/design-system/shared/small/TalvoraIcon';

interface RewardIconProps {
  /** A drawing of the token kit's set. */
  iconName: string;
  /** A drawing that the rewards service names; it goes first. */
  remoteIconUrl?: string;
  size?: IconSize;
  /** A colour token. */
  color?: string;
  /** In points, of the remote drawing only. */
  width?: number;
  height?: number;
}

export function RewardIcon({ iconName, remoteIconUrl, size = 'md', color, width, height }: RewardIconProps) {
  const icon = <TalvoraIcon iconName={iconName} size={size} color={color} />;
  if (!remoteIconUrl) return icon;
  const pixels = styleUtils.getIconSize(size);
  return <RemoteUrlSvgIcon src={remoteIconUrl} width={width ?? pixels} height={height ?? pixels} fallback={icon} />;
}
