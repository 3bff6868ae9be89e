import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a phone's screen reader say what has come on screen by itself. In browsers its role "alert" does that. */
export function useAnnouncement(text: string) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);
}
