/*
 * Draws a rounded bar in place of a runner's name.
 */
import { LoadingSkeleton } from '../loading/LoadingSkeleton';

export const MarketDetailsLoadingSkeleton = () => (
  <LoadingSkeleton width={90} height={16} radius="borderRadiusCircle" />
);
