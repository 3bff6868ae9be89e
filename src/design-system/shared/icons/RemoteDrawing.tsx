import { type ReactNode, useState } from 'react';
import { SvgUri } from 'react-native-svg';

export interface RemoteDrawingProps {
  src: string;
  width?: number | string;
  height?: number | string;
  /** Takes the place of a drawing that can't be shown. */
  fallback?: ReactNode;
  accessibilityLabel?: string;
  testID?: string;
}

/** A vector drawing from the web. */
export function RemoteDrawing({ src, width = '100%', height = '100%', fallback, ...props }: RemoteDrawingProps) {
  const [failedSrc, setFailedSrc] = useState<string>();
  if (!src || failedSrc === src) return fallback;
  return <SvgUri {...props} uri={src} width={width} height={height} onError={() => setFailedSrc(src)} />;
}
