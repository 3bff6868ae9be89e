import type { ComponentType } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { DrawingProps } from '../../talvora/icon/drawing';
import { Icon, type IconProps } from '../../talvora/icon/Icon';
import * as iconSet from '../../talvora/icon/iconSet';
import type { TokenIconName } from '../../talvora/icon/TokenIconName';

interface TalvoraIconProps {
  iconName: TokenIconName;
  size?: IconProps['size'];
  color?: ColorToken;
  testID?: string;
}

const drawings: Readonly<Record<TokenIconName, ComponentType<DrawingProps>>> = iconSet;

/** An icon of the token kit by its name. */
export function TalvoraIcon({ iconName, size, color = 'contentStrong', testID = `svg-${iconName}` }: TalvoraIconProps) {
  return <Icon as={drawings[iconName]} size={size} color={color} testID={testID} />;
}
