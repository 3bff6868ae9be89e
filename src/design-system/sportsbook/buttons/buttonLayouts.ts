/** For a button whose surroundings keep the distance. */
export const withoutMargins = { marginLeft: 0, marginRight: 0, marginTop: 0, marginBottom: 0 } as const;

/** For a button as wide as its place, above or below others. */
export const fullWidthButton = { width: '100%', minHeight: 44, ...withoutMargins } as const;
/** For buttons side by side, which share their row. */
export const buttonInRow = { minHeight: 44, fill: true, containerFill: true, ...withoutMargins } as const;
