import { requiredSetting } from '#/config/settings/settings';

/** The address by which a web page asks to be closed. */
export const closeModalUrl = 'quorvel-webview://close';

const anyUrlOn = (host: string) => `.*${host.replaceAll('.', '\\.')}.*`;

/** Addresses that a web view hands to the app instead of loading them: regular expressions, as text. */
export const externalUrlBlockList: readonly string[] = [
  '.*.facebook.*',
  '.*.instagram.*',
  '.*.youtube.*',
  '.*.tiktok.*',
  '.*.linkedin.*',
  '.*.pinterest.*',
  '.*.reddit.*',
  '.*.snapchat.*',
  '.*.twitter.*',
  '.*.zendesk.*',
  '.*.ncpgambling.*',
  '.*.2fa.*',
  '.*.icrg.*',
  '.*.ncrg.*',
  '.*.sportsbook-action.*',
  '.*/terms$',
  '.*sportsbook-referral.*',
  '.*sportsbook-casino-referral.*',
  '.*/privacy$',
  anyUrlOn(requiredSetting('SUPPORT_HOST')),
  closeModalUrl,
];

export const externalUrlBlockListWithPlaystore: readonly string[] = [
  ...externalUrlBlockList,
  anyUrlOn(requiredSetting('PLAY_STORE_HOST')),
];
