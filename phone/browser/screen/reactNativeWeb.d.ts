declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem.js' {
  /** Who takes the press of the moment. */
  export function getResponderNode(): Element | null;
}

declare module 'react-native-web/dist/exports/Text/TextAncestorContext.js' {
  import type { Context } from 'react';

  /** Whether something is drawn within a text. */
  const TextAncestorContext: Context<boolean>;
  export default TextAncestorContext;
}
