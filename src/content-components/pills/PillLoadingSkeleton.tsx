/*
 * Holds the place of one pill while it loads.
 */
import { LoadingSkeleton } from '../loading/LoadingSkeleton';

export const PillLoadingSkeleton = () => <LoadingSkeleton width={100} height={30} radius="borderRadiusCircle" />;
