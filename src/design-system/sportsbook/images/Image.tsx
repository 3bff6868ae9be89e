import {
  type DimensionValue,
  Image as NativeImage,
  type ImageProps as NativeImageProps,
  type ImageStyle,
  PixelRatio,
  type StyleProp,
  StyleSheet,
} from 'react-native';
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';

interface ImageInput {
  src?: string;
  imageEntity?: Partial<ImageEntity>;
  style?: StyleProp<ImageStyle>;
}

interface ImageInformation {
  src: string | undefined;
  width: DimensionValue | undefined;
  height: DimensionValue | undefined;
}

type Resolution = 'url@1x' | 'url@2x' | 'url@3x';

/** From the sharpest that the screen can show downwards. */
function resolutionsFor(pixelRatio: number): Resolution[] {
  if (pixelRatio < 1.5) return ['url@1x'];
  return pixelRatio < 2.5 ? ['url@2x', 'url@1x'] : ['url@3x', 'url@2x', 'url@1x'];
}

/** The address and size of an image for this screen. */
function getImageInformation({ src, imageEntity, style }: ImageInput): ImageInformation {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const resolution = imageEntity && resolutionsFor(PixelRatio.get()).find((key) => imageEntity[key]);
  return {
    src: resolution ? imageEntity[resolution] : src,
    width: (width as DimensionValue | undefined) ?? imageEntity?.width,
    height: (height as DimensionValue | undefined) ?? imageEntity?.height,
  };
}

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
