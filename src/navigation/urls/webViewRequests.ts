import { closeModalUrl } from '#/config/urls/externalUrlBlockList';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';

/** A page in a web view moves to one of these addresses to ask something of the app. Neither is ever loaded. */
export const WEBVIEW_CLOSE_URL = closeModalUrl;
export const WEBVIEW_ACTION_OPEN_SUPPORT_CHAT = `https://${PRIMARY_WEB_HOST}/webview/open-support-chat`;
