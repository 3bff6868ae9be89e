import type { Position } from '#/shell/device/positionService';

const EARTH_RADIUS_IN_METRES = 6_371_009;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Along the great circle. */
export function getDistanceInMetres(from: Position, to: Position): number {
  const halfChord = (a: number, b: number) => Math.sin(toRadians(b - a) / 2) ** 2;
  const share =
    halfChord(from.latitude, to.latitude) +
    Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude)) * halfChord(from.longitude, to.longitude);
  return 2 * EARTH_RADIUS_IN_METRES * Math.asin(Math.min(1, Math.sqrt(share)));
}

/** A line from the point to the east leaves the polygon once more than it enters it. */
export function isPointInPolygon({ latitude, longitude }: Position, polygon: readonly Position[]): boolean {
  const crossings = polygon.filter((corner, index) => {
    const previous = polygon.at(index - 1) ?? corner;
    if (corner.latitude > latitude === previous.latitude > latitude) return false;
    const share = (latitude - corner.latitude) / (previous.latitude - corner.latitude);
    return longitude < corner.longitude + share * (previous.longitude - corner.longitude);
  });
  return crossings.length % 2 === 1;
}
