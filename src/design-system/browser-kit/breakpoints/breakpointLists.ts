/** The ranges of widths of a theme, as its provider installs them: the widths, then the names. */
export function breakpointLists(group: unknown) {
  const isMap = typeof group === 'object' && group !== null && !Array.isArray(group);
  const entries = Object.entries(isMap ? group : {}) as [string, number][];
  return {
    breakpoints: entries.filter(([, width]) => width !== 0).map(([, width]) => `${width}px`),
    breakpointNames: entries.map(([name]) => name),
  };
}
