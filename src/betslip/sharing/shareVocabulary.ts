import { roomForText } from '#/config/theme/textScale';

/** How a link or a picture of a bet left the app. */
export const ShareMethod = {
  MESSAGE: 'message',
  WHATSAPP: 'whatsapp',
  FACEBOOK: 'facebook',
  X: 'x',
  COPY_IMAGE: 'copy_image',
  SAVE_IMAGE: 'save_image',
} as const;
export type ShareMethod = (typeof ShareMethod)[keyof typeof ShareMethod];

export const ShareBetErrorReason = {
  APP_NOT_INSTALLED: 'app_not_installed',
  ERROR_SHARING: 'error_sharing',
  IMAGE_NOT_COPIED: 'image_not_copied',
} as const;
export type ShareBetErrorReason = (typeof ShareBetErrorReason)[keyof typeof ShareBetErrorReason];

/** The bet's id follows. */
export const DIALOG_ID_SHARE_MY_BETS_URL = 'DIALOG_ID_SHARE_MY_BETS_URL';
export const DIALOG_ID_SHARE_BET_ERROR = 'SHARE_BET_ERROR';
export const DIALOG_ID_SHARE_BET_ERROR_APP_NOT_SUPPORTED = 'DIALOG_ID_SHARE_BET_ERROR_APP_NOT_SUPPORTED';

/** The time that the sheet of a shared bet takes to appear, in milliseconds. */
export const MODAL_ANIMATION_DURATION = 250;
export const COPY_FEEDBACK_DURATION_MS = 2000;

// In points.
export const ICON_WIDTH = roomForText(74);
export const ICON_MAX_WIDTH = roomForText(78);
export const ICON_HEIGHT = 78;
