/** A phone's rows move under the finger. */
export const RowArrows = () => null;
