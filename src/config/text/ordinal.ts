const endings = ['th', 'st', 'nd', 'rd'];

/** 2 becomes "2nd", 12 "12th". The phone's engine has no plural rules. */
export const ordinal = (value: number) =>
  `${value}${(Math.floor((value % 100) / 10) !== 1 && endings[value % 10]) || 'th'}`;
