import { type DimensionValue, type ImageStyle, PixelRatio, type StyleProp, StyleSheet } from 'react-native';
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';

interface ImageInput {
  src?: string;
  imageEntity?: Partial<ImageEntity>;
  style?: StyleProp<ImageStyle>;
}

export interface ImageInformation {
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
export function getImageInformation({ src, imageEntity, style }: ImageInput): ImageInformation {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const resolution = imageEntity && resolutionsFor(PixelRatio.get()).find((key) => imageEntity[key]);
  return {
    src: resolution ? imageEntity[resolution] : src,
    width: (width as DimensionValue | undefined) ?? imageEntity?.width,
    height: (height as DimensionValue | undefined) ?? imageEntity?.height,
  };
}
