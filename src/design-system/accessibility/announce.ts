import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what only the eye would notice. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
