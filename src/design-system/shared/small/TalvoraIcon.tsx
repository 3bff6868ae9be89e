import type { ComponentType } from 'react';
import type { IconSize } from '../../styles/styleUtils';
import type { DrawingProps } from '../../talvora/icon/drawing';
import { Icon } from '../../talvora/icon/Icon';
import * as iconSet from '../../talvora/icon/iconSet';

interface TalvoraIconProps {
  /** A drawing of the token kit's set; a name that it lacks draws nothing. */
  iconName: string;
  size?: IconSize;
  /** A colour token. */
  color?: string;
}

const drawings: Readonly<Record<string, ComponentType<DrawingProps>>> = iconSet;

/** An icon of the token kit by its name, as services send it. */
export function TalvoraIcon({ iconName, size, color = 'coreGreyD4' }: TalvoraIconProps) {
  if (!Object.hasOwn(drawings, iconName)) return null;
  return (
    <Icon as={drawings[iconName] as ComponentType<DrawingProps>} size={size} color={color} testID={`svg-${iconName}`} />
  );
}
