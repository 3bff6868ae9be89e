/** The surfaces, lines and quiet texts of dark mode, from the page up. */
export const ink = {
  page: '#0B1316',
  surface: '#142024',
  layer: '#1D2B30',
  hover: '#27383E',
  lineSubtle: '#2B3C42',
  line: '#43565D',
  lineOfControl: '#7B8C92',
  disabled: '#93A2A7',
  subtle: '#A9B6BA',
};
