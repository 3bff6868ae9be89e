import { roomForText } from '#/config/theme/textScale';

export const BUTTON_HEIGHT = roomForText(44);
