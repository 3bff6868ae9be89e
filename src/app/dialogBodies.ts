import { NotificationPermissionsModal } from '#/account/dialogs/NotificationPermissionsModal';
import { DownloadGeoComplyModal } from '#/account/geolocation/dialogs/DownloadGeoComplyModal';
import { GeoComplyErrorModal } from '#/account/geolocation/dialogs/GeoComplyErrorModal';
import { GeoComplyLocationErrorModal } from '#/account/geolocation/dialogs/GeoComplyLocationErrorModal';
import { GeoComplyUnsupportedOSModal } from '#/account/geolocation/dialogs/GeoComplyUnsupportedOSModal';
import { DownloadNativeAppModal } from '#/betslip/dialogs/DownloadNativeAppModal';
import { FetchingBetDataModal } from '#/betslip/dialogs/FetchingBetDataModal';
import { transferToCasinoDialog, transferToXSellDialog } from '#/casino/transfer/transferDialogs';
import { BetTrackingBanner } from '#/my-bets/lockScreen/BetTrackingBanner';
import { trackingBannerIds } from '#/my-bets/lockScreen/trackingDialogs';
import type { DialogBody } from '#/navigation/dialogs/mapDialogIdToModalComponent';
import { UnansweredModal } from '#/navigation/dialogs/UnansweredModal';
import { DialogConstants as Ids } from '#/navigation/model/DialogConstants';
import { QVProInterstitial } from '#/rewards/membership/alerts/QVProInterstitial';
import { QVProSuccess } from '#/rewards/membership/alerts/QVProSuccess';

/** What each modal dialog shows. One without a body ends at once: it would cover the app. */
export const dialogBodies: Readonly<Partial<Record<string, DialogBody>>> = {
  [Ids.DIALOG_ID_TRANSFER_TO_XSELL]: transferToXSellDialog,
  [Ids.DIALOG_ID_TRANSFER_TO_CASINO]: transferToCasinoDialog,
  [Ids.DIALOG_ID_BETSLIP_BLOCKED_MOBILE_WEB]: DownloadNativeAppModal,
  [Ids.DIALOG_ID_BETSLIP_DEEPLINK_FETCHING]: FetchingBetDataModal,
  [Ids.DIALOG_ID_BET_UNANSWERED]: UnansweredModal,
  [Ids.DIALOG_ID_UNANSWERED]: UnansweredModal,
  [Ids.DIALOG_ID_GEOCOMPLY_DOWNLOAD]: DownloadGeoComplyModal,
  [Ids.DIALOG_ID_GEOCOMPLY_ERROR]: GeoComplyErrorModal,
  [Ids.DIALOG_ID_GEOCOMPLY_UNSUPPORTED_OS]: GeoComplyUnsupportedOSModal,
  [Ids.DIALOG_ID_NATIVE_LOCATION_SERVICES_ERROR]: GeoComplyLocationErrorModal,
  [Ids.DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR]: GeoComplyLocationErrorModal,
  [Ids.DIALOG_ID_NATIVE_LOCATION_PERMISSION_ERROR]: GeoComplyLocationErrorModal,
  [Ids.DIALOG_ID_NOTIFICATION_PERMISSIONS]: NotificationPermissionsModal,
  ...Object.fromEntries(trackingBannerIds.map((id) => [id, BetTrackingBanner])),
  [Ids.DIALOG_ID_QVPRO_INTERSTITIAL]: QVProInterstitial,
  [Ids.DIALOG_ID_QVPRO_SUCCESS]: QVProSuccess,
};
