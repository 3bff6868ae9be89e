/** The cookies by which the account's pages know the app around them. */
export const WebViewCookieName = {
  renderMode: 'renderMode',
  isSBV2: 'isSBV2',
  SportsbookRegion: 'sportsbookRegion',
  SB_GTM_VERSION: 'SB_GTM_VERSION',
  pxVidCookie: '_pxvid',
  showReloadBalance: 'showReloadBalance',
  AmplitudeSessionId: 'amplitudeSessionId',
  AmplitudeDeviceId: 'amplitudeDeviceId',
  CasinoSalesForceChat: 'casinoSalesForceChat',
  InstallationId: 'installationId',
  QV_GENERATED_DEVICE_ID: 'qvGeneratedDeviceId',
} as const;
