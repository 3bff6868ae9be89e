/** Has its name in the library, but no look: nothing is drawn. */
export const ChatInput = () => null;
