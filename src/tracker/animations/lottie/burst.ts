/*
 * Builds a group of eight rays that draw themselves outwards and then fade.
 */
import { group, line, over, type Placement } from './lottieDocument';

/** Short strokes around a point, drawn from a frame on. */
export const burst = (frame: number, color: string, placement: Placement = {}, radius = 34) => {
  const rays = Array.from({ length: 8 }, (_, index) => {
    const angle = (index * Math.PI) / 4 + 0.2;
    const at = (distance: number) => [Math.cos(angle) * distance, Math.sin(angle) * distance];
    return line({ points: [at(radius), at(radius * 1.5)] });
  });
  // With a `frame` of 10 the rays are whole at 18, stay so until 20 and are gone at 32.
  const drawn = over([frame, 0], [frame + 8, 100]);
  const opacity = over([frame + 10, 100], [frame + 22, 0]);
  return group(rays, { stroke: color, strokeWidth: 5, drawn }, { ...placement, opacity });
};
