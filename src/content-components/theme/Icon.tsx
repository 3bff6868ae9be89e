import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RemoteDrawing } from '#/design-system/shared/icons/RemoteDrawing';

export interface IconProps {
  /** The address of a vector drawing, or with `srcType` "component" a drawing. */
  src: ReactNode;
  srcType: 'url' | 'component';
  /** Of a remote drawing, which fills its box without them. */
  width?: number;
  height?: number;
  /** Takes the place of a remote drawing that can't be shown. */
  FallbackComponent?: ReactNode;
  dataTestID?: string;
  /** What a screen reader says. */
  ariaLabel?: string;
}

/** An icon that comes from the web or from the code that asks for it. */
export function Icon({ src, srcType, width, height, FallbackComponent, dataTestID, ariaLabel }: IconProps) {
  return (
    <View
      accessible={ariaLabel ? true : undefined}
      accessibilityRole={ariaLabel ? 'image' : undefined}
      accessibilityLabel={ariaLabel}
      testID={dataTestID}
      style={srcType === 'url' && { width: width ?? '100%', height: height ?? '100%' }}
    >
      {srcType === 'url' ? <RemoteDrawing src={String(src ?? '')} fallback={FallbackComponent} /> : src}
    </View>
  );
}
