/*
 * Sizes shared by the pulse cards, with heights passed through `roomForText`. Header and body must
 * fit the card's 140: 52 + 82 makes 134, and 65 + 74 makes 139.
 */
import { roomForText } from '#/config/theme/textScale';

/** Points. */
export const pulseDefaultCardStyles = {
  gradient: { height: roomForText(144), width: 328 },
  card: { height: roomForText(140), borderRadius: 8 },
  header: { height: roomForText(52), titleLineCount: 2, dividerMargin: 4 },
  body: { height: roomForText(82) },
  oddsButton: { width: 60, height: roomForText(44) },
};

/** For a short title with a sentence below it. */
export const pulseCardWithShorterTitleStyles = {
  ...pulseDefaultCardStyles,
  header: { ...pulseDefaultCardStyles.header, height: roomForText(65) },
  body: { height: roomForText(74) },
};

/**
 * Fixed numbers that don't go through `roomForText`.
 */
export const pulseDefaultIconStyles = { borderRadius: 50, offset: 6, top: 3, left: 2 };
