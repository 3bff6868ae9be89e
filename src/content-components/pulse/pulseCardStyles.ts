/** Points. */
export const pulseDefaultCardStyles = {
  gradient: { height: 144, width: 328 },
  card: { height: 140, borderRadius: 8 },
  header: { height: 52, titleLineCount: 2, dividerMargin: 4 },
  body: { height: 82 },
  oddsButton: { width: 60, height: 44 },
};

/** For a short title with a sentence below it. */
export const pulseCardWithShorterTitleStyles = {
  ...pulseDefaultCardStyles,
  header: { ...pulseDefaultCardStyles.header, height: 65 },
  body: { height: 74 },
};

export const pulseDefaultIconStyles = { borderRadius: 50, offset: 6, top: 3, left: 2 };
