import { roomForText } from '#/config/theme/textScale';

/** A narrow phone has room for no more, whatever the size of texts. */
export const REWARD_CARD_WIDTH = 280;
export const REWARD_CARD_HEIGHT = roomForText(336);
export const REWARD_CARD_HEADER_HEIGHT = 36;
/** Between the frame's edge and the ground that the texts stand on. */
export const REWARD_CARD_EDGE = 4;
export const REWARD_CARD_MAX_RESTRICTIONS = 6;
export const FOOTER_BUTTON_SIZE = 44;
