declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem.js' {
  /** Who takes the press of the moment. */
  export function getResponderNode(): Element | null;
}
