/** The ground of all that stands at the top of the account screen. */
export const accountGradient = {
  colors: 'accountScreenBackground',
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;
