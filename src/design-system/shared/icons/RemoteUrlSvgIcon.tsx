import type { ReactElement } from 'react';
import { RemoteDrawing } from './RemoteDrawing';

interface RemoteUrlSvgIconProps {
  src: string;
  width?: number;
  height?: number;
  fallback?: ReactElement;
}

/** An icon that a service names by its address. */
export function RemoteUrlSvgIcon(props: RemoteUrlSvgIconProps) {
  return <RemoteDrawing {...props} />;
}
