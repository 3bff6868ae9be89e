import { Dimensions } from 'react-native';
import { BESIDE_CARD_IN_ROW } from '#/design-system/sportsbook/display/useCardWidthInRow';
import { roomForText } from '#/config/theme/textScale';

// Of the cards in a carousel of promotions. On a narrow phone they are as wide as the window allows, and their pictures
// keep their shape.
const { width, height } = Dimensions.get('window');
export const PROMO_WIDTH = Math.min(312, Math.min(width, height) - BESIDE_CARD_IN_ROW);
export const PROMO_IMAGE_HEIGHT = Math.round((PROMO_WIDTH * 110) / 312);
export const PROMO_BUTTON_BOX_HEIGHT = 50;
/** With its border. */
export const PROMO_HEIGHT = 1 + PROMO_IMAGE_HEIGHT + PROMO_BUTTON_BOX_HEIGHT + 1;
export const SPACE_BETWEEN_PROMO = 'siblingSpace';
/** In a wider column an offer's picture would lose its head and foot. */
export const PROMO_COLUMN_WIDTH = 480;

/** Of the button below a picture: a finger finds it above and below, too. */
export const promoButton = { width: 144, height: 34, paddingX: 'smaller', hitSlop: { top: 5, bottom: 5 } } as const;
/** In a sheet there is room for the whole finger. */
export const promoButtonInSheet = { ...promoButton, height: 44, hitSlop: undefined } as const;
/** Where the customer chooses among rewards. */
export const LEAST_CHOICE_BUTTON_HEIGHT = 35;

// Of the hub's cards that stand in a row.
export const HORIZONTAL_PROMO_CARD_WIDTH = 280;
export const HORIZONTAL_PROMO_CARD_HEIGHT = roomForText(366);
