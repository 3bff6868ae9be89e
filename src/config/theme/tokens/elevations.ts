export interface ShadowLayer {
  type: 'dropShadow' | 'innerShadow';
  color: string;
  opacity: number;
  offset: { width: number; height: number };
  radius: number;
}

/** How far a surface stands out, as [vertical offset, blur radius]. */
const elevations = {
  elevationsBottomLow: [1, 4],
  elevationsBottomMedium: [3, 8],
  elevationsBottomHigh: [6, 16],
  elevationsTopLow: [-1, 4],
  elevationsTopHigh: [-6, 16],
  elevationsAllAroundLow: [0, 4],
  elevationsAllAroundHigh: [0, 16],
} as const;
export type ElevationToken = keyof typeof elevations;

/** The same shadows twice: as layers for native views, as CSS for everything that takes a box shadow. */
export function shadowTokens(opacity: number) {
  const nativeShadows = {} as Record<ElevationToken, readonly ShadowLayer[]>;
  const shadows = {} as Record<ElevationToken, string>;
  for (const [name, [height, radius]] of Object.entries(elevations) as [ElevationToken, readonly [number, number]][]) {
    nativeShadows[name] = [{ type: 'dropShadow', color: '#000000', opacity, offset: { width: 0, height }, radius }];
    shadows[name] = `0px ${height}px ${radius}px rgba(0,0,0,${opacity})`;
  }
  return { shadows, nativeShadows };
}
