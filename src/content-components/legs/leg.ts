import type { ComponentType } from 'react';
import type { DrawingProps } from '#/design-system/talvora/icon/drawing';

export const ExpandedLegItemVariant = {
  /** Stands over the legs of one event. */
  HEADER: 'header',
  LEG: 'leg',
} as const;
export type ExpandedLegItemVariant = (typeof ExpandedLegItemVariant)[keyof typeof ExpandedLegItemVariant];

/** One selection of a bet, or the event over some of them, in the customer's words. */
export interface Leg {
  /** Unique within its list. */
  key: string;
  variant?: ExpandedLegItemVariant;
  /** Of the sport. */
  icon?: ComponentType<DrawingProps>;
  /** Of the team; goes before the icon. */
  logoUrl?: string;
  runnerName: string;
  handicap?: string;
  marketName: string;
  /** In the compact list. */
  abbreviatedEventNameShort?: string;
  /** In the expanded list. */
  eventName?: string;
  eventDate?: string;
  odds?: string;
  /** Opens the event. */
  onPressLink?: () => void;
  /** What a screen reader says first: "Selection 1 of 3"; empty for an event. */
  selectionAccessibilityLabel: string;
}
