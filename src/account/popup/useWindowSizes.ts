/** The window's width and height in points, also after it was resized. */
export { useDisplayDimensions as useWindowSizes } from '#/design-system/sportsbook/display/displaySize';
