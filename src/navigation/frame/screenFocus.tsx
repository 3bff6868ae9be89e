/** A phone's screen reader goes to an opened screen, and back to what opened it, by itself. */
export const OpenerFocus = () => null;
export const OpenedScreenFocus = () => null;
