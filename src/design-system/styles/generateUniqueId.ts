/** "tab_1767225600000_48213": an id for use outside of drawing, where `useId` can't give one. */
export const generateUniqueId = (prefix = '') =>
  [prefix, Date.now(), Math.floor(Math.random() * 1_000_000)].filter(Boolean).join('_');
