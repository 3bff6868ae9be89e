/** A phone has no wheel. */
export function useWheelBesideList() {}
