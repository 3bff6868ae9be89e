import { DownloadGeoComplyModal } from './DownloadGeoComplyModal';
import { DownloadNativeAppModal } from './DownloadNativeAppModal';
import { DialogConstants as Ids } from '../../model/DialogConstants';
import { GeoComplyErrorModal } from '../geolocation/GeoComplyErrorModal';
import { GeoComplyLocationErrorModal } from '../geolocation/GeoComplyLocationErrorModal';
import { EndedDialog } from './EndedDialog';
import { type DialogBody, GeoComplyUnsupportedOSModal, QVProInterstitial, QVProSuccess } from './featureBodies';
import { FetchingBetDataModal } from './FetchingBetDataModal';
import { NotificationPermissionsModal } from './NotificationPermissionsModal';
import { transferToCasinoDialog, transferToXSellDialog } from './transferDialogs';

const bodies: Partial<Record<string, DialogBody>> = {
  [Ids.DIALOG_ID_TRANSFER_TO_XSELL]: transferToXSellDialog,
  [Ids.DIALOG_ID_TRANSFER_TO_CASINO]: transferToCasinoDialog,
  [Ids.DIALOG_ID_BETSLIP_BLOCKED_MOBILE_WEB]: DownloadNativeAppModal,
  [Ids.DIALOG_ID_GEOCOMPLY_DOWNLOAD]: DownloadGeoComplyModal,
  [Ids.DIALOG_ID_GEOCOMPLY_ERROR]: GeoComplyErrorModal,
  [Ids.DIALOG_ID_NATIVE_LOCATION_SERVICES_ERROR]: GeoComplyLocationErrorModal,
  [Ids.DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR]: GeoComplyLocationErrorModal,
  [Ids.DIALOG_ID_NATIVE_LOCATION_PERMISSION_ERROR]: GeoComplyLocationErrorModal,
  [Ids.DIALOG_ID_GEOCOMPLY_UNSUPPORTED_OS]: GeoComplyUnsupportedOSModal,
  [Ids.DIALOG_ID_BETSLIP_DEEPLINK_FETCHING]: FetchingBetDataModal,
  [Ids.DIALOG_ID_QVPRO_INTERSTITIAL]: QVProInterstitial,
  [Ids.DIALOG_ID_QVPRO_SUCCESS]: QVProSuccess,
  [Ids.DIALOG_ID_NOTIFICATION_PERMISSIONS]: NotificationPermissionsModal,
};

export const mapDialogIdToModalComponent = (id: string): DialogBody => bodies[id] ?? EndedDialog;
