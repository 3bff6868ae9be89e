/** A picture of a person, for players and others who have one. */
export const portrait =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><path fill="#598FA4" d="M0 0h40v40H0z"/><path fill="#FEE2CF" d="M20 8a7 7 0 1 0 0 16a7 7 0 0 0 0-16zM6 40c0-9 6-13 14-13s14 4 14 13z"/></svg>',
  );
