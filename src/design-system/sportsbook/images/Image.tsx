import {
  Image as NativeImage,
  type ImageProps as NativeImageProps,
  type ImageStyle,
  type StyleProp,
} from 'react-native';
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';
import { getImageInformation } from './getImageInformation';

interface ImageProps extends Pick<NativeImageProps, 'resizeMode' | 'testID' | 'accessible' | 'aria-hidden'> {
  src?: string;
  /** An image of the content service, in several resolutions. */
  imageEntity?: Partial<ImageEntity>;
  style?: StyleProp<ImageStyle>;
  alt?: string;
  accessibilityLabel?: string;
  onLoad?: () => void;
  /** The image can't be shown: time for a fallback. */
  onError?: () => void;
}

/** A remote image. */
export function Image({ src, imageEntity, style, alt, accessibilityLabel, onLoad, onError, ...props }: ImageProps) {
  const { src: uri, width, height } = getImageInformation({ src, imageEntity, style });
  if (!uri) return null;
  const label = accessibilityLabel ?? alt ?? imageEntity?.alt;
  return (
    <NativeImage
      accessible={Boolean(label)}
      {...props}
      source={{ uri }}
      accessibilityLabel={label}
      onLoad={onLoad && (() => onLoad())}
      onError={onError && (() => onError())}
      style={[{ width, height }, style]}
    />
  );
}
