/*
 * Draws a loading block of 150 by 36 with fixed, rounded corners.
 */
import { LoadingSkeleton } from './LoadingSkeleton';

export const FilterButtonLoadingSkeleton = () => <LoadingSkeleton width={150} height={36} radius="borderRadius030" />;
