/** Shapes that several drawings share, on the field of 24 by 24. */
export const circle = 'M12 3a9 9 0 1 0 0 18a9 9 0 0 0 0-18z';
export const waves = 'M3 19c2.2 0 2.2-1.6 4.5-1.6S9.8 19 12 19s2.2-1.6 4.5-1.6S18.8 19 21 19';

/** A filled dot, large enough to be a head. */
export const head = (x: number, y: number) => `M${x} ${y - 2}a2 2 0 1 0 0 4a2 2 0 0 0 0-4z`;
