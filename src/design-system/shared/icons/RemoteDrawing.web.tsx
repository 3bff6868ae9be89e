import { useState } from 'react';
import type { DimensionValue } from 'react-native';
import { Image } from '../../sportsbook/images/Image';
import type { RemoteDrawingProps } from './RemoteDrawing';

/** A vector drawing from the web. As an image it can neither run scripts nor reach into the page. */
export function RemoteDrawing({ src, width = '100%', height = '100%', fallback, ...props }: RemoteDrawingProps) {
  const [failedSrc, setFailedSrc] = useState<string>();
  if (!src || failedSrc === src) return fallback;
  const size = { width: width as DimensionValue, height: height as DimensionValue };
  return <Image {...props} src={src} resizeMode="contain" style={size} onError={() => setFailedSrc(src)} />;
}
