import { useDisplayDimensions } from './displaySize';

const NARROW_BELOW = 360;

/** On the narrowest phones a name beside scores or prices has little room. */
export const useIsNarrow = () => useDisplayDimensions().width < NARROW_BELOW;
