/** A phone's screen reader goes to an opened screen by itself. */
export const OpenedScreenFocus = () => null;
