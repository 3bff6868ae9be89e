import type { Ref } from 'react';
import { Image as NativeImage, type ImageProps as NativeImageProps } from 'react-native';

interface ImageProps extends Omit<NativeImageProps, 'source' | 'src' | 'alt'> {
  source?: NativeImageProps['source'];
  /** The image's address, in place of `source`. */
  src?: string;
  /** What the image shows, for screen readers. */
  alt?: string;
  ref?: Ref<NativeImage>;
}

export function Image({ src, alt, source = src ? { uri: src } : undefined, ...props }: ImageProps) {
  return <NativeImage accessible={alt ? true : undefined} accessibilityLabel={alt} {...props} source={source} />;
}
