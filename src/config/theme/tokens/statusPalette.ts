import { COLORS } from './tokenNames';

export type StatusIntent = 'neutral' | 'positive' | 'important' | 'info' | 'alert' | 'insight';
export type StatusVariant = 'fill' | 'outline' | 'subtle';

/** An insight is drawn in the warning colours. */
const statusOfIntent = {
  neutral: 'Neutral',
  positive: 'Positive',
  important: 'Important',
  info: 'Info',
  alert: 'Alert',
  insight: 'Warning',
} as const;

function colorsOfStatus(status: (typeof statusOfIntent)[StatusIntent]) {
  const strong = COLORS[`system${status}BackgroundDefault`];
  const subtle = COLORS[`system${status}BackgroundSubtle`];
  const contentOnSubtle = COLORS[`system${status}ContentOnSubtle`];
  return {
    fill: { colour: strong, contentColor: COLORS[`system${status}ContentOnDefault`], borderColor: strong },
    outline: { colour: subtle, contentColor: contentOnSubtle, borderColor: strong },
    subtle: { colour: subtle, contentColor: contentOnSubtle, borderColor: subtle },
  };
}

/** Colours of tags, as token names, by what they say and how loudly. */
export const statusPalette = {
  neutral: colorsOfStatus(statusOfIntent.neutral),
  positive: colorsOfStatus(statusOfIntent.positive),
  important: colorsOfStatus(statusOfIntent.important),
  info: colorsOfStatus(statusOfIntent.info),
  alert: colorsOfStatus(statusOfIntent.alert),
  insight: colorsOfStatus(statusOfIntent.insight),
};

/** Colours of count bubbles, as token names. */
export const counterColours = {
  base: {
    background: COLORS.systemImportantBackgroundDefault,
    border: COLORS.systemImportantBorderDefault,
    content: COLORS.systemImportantContentOnDefault,
  },
  disabled: {
    background: COLORS.systemImportantBackgroundSubtle,
    border: COLORS.systemImportantBackgroundSubtle,
    content: COLORS.contentDisabled,
  },
};
