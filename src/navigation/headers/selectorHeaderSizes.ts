import { isNative } from '#/config/platform/platformChecks';
import { roomForText } from '#/config/theme/textScale';

/** Of the strip of sports, also of what holds its place while a page loads. In a browser it is as high as its links. */
export const SELECTOR_HEADER_HEIGHT = isNative ? roomForText(75) : undefined;
/** Of each sport: "Basketball League" fits on a line. */
export const SPORT_ICON_BUTTON_WIDTH = roomForText(94);
