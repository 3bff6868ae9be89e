import { useDisplayDimensions } from './displaySize';

/** From here on the eye would lose the way from a name at one edge of the window to its price at the other. */
export const WIDE_WINDOW = 800;
/** Of the column that then holds the rows of a page. */
const COLUMN_WIDTH = 680;

/** How wide the rows of a page are; nothing where they fill the window. */
export const listColumnWidth = (windowWidth: number) => (windowWidth >= WIDE_WINDOW ? COLUMN_WIDTH : undefined);

export const useListColumnWidth = () => listColumnWidth(useDisplayDimensions().width);
