/*
 * Builds the configurations of three dialogs around betting: one points to the app, one says that
 * selections could not be added, one says that there are too many. The builders are plain
 * functions that return data and show nothing themselves, so the caller has to pass the result on.
 * Texts and links are looked up when a builder runs, not when the module loads.
 */
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import type { RouteParams } from '#/navigation/router/routerTypes';
import { getAppDownloadQuickLink } from '#/navigation/webFrame/header/appDownloadQuickLink';

/** Name both the dialog and its texts. */
export const AlertOnLimitCopyKind = {
  DEFAULT: 'BET_PLACEMENT_SELECTIONS_LIMIT_DIALOG_ID',
  DEEPLINK: 'DEEPLINK_SELECTIONS_LIMIT_DIALOG_ID',
} as const;
/**
 * Shares its name with the constant above, so one import serves as both value and type. It is the
 * union of the two id strings, not of the keys DEFAULT and DEEPLINK.
 */
export type AlertOnLimitCopyKind = (typeof AlertOnLimitCopyKind)[keyof typeof AlertOnLimitCopyKind];

/**
 * Stem of the title and message keys: 'all' ends them in title and message, 'some' in someTitle
 * and someMessage. The button has one text for both.
 */
const errorCopy = 'app.dialogMessages.BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID';

/** Bets are placed in the app only. */
export const buildDownloadAppDialog = (): DialogConfig => ({
  id: DialogConstants.DIALOG_ID_BETSLIP_BLOCKED_MOBILE_WEB,
  contentStyle: DialogContentStyle.Modal,
  modalProps: { fullWidth: true, small: true },
  buttons: [
    {
      id: 'positive',
      text: QVLocalisedString('downloadNativeAppModal.firstButtonTitle'),
      link: getAppDownloadQuickLink(),
      style: 'primary',
    },
    { id: 'neutral', text: QVLocalisedString('downloadNativeAppModal.secondButtonTitle'), style: 'naked' },
  ],
});

/** No selection was added, or only some of them. */
export const buildErrorDialog = (kind: 'all' | 'some' = 'all'): DialogConfig => ({
  id: DialogConstants.BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID,
  contentStyle: DialogContentStyle.Alert,
  title: QVLocalisedString(`${errorCopy}.${kind === 'all' ? 'title' : 'someTitle'}`),
  message: QVLocalisedString(`${errorCopy}.${kind === 'all' ? 'message' : 'someMessage'}`),
  buttons: [
    {
      id: 'neutral',
      text: QVLocalisedString('app.dialogMessages.BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID.neutral'),
      style: 'naked',
    },
  ],
});

/** More selections than a betslip takes. "View betslip" leads to that betslip. */
export function buildDialog(
  limit: number,
  copyKind: AlertOnLimitCopyKind = AlertOnLimitCopyKind.DEFAULT,
  betslip: { route: RouteName; parameters?: RouteParams } = { route: RouteNames.BETSLIP },
): DialogConfig {
  // The const assertion keeps the exact string type, so the keys built from it stay literal types
  // and not plain strings. DEEPLINK, for example, leads to
  // app.dialogMessages.DEEPLINK_SELECTIONS_LIMIT_DIALOG_ID.title. A further copy kind needs an
  // entry of that name in DialogConstants and all five texts: title, message, positive, neutral
  // and desktopNeutral.
  const copy = `app.dialogMessages.${copyKind}` as const;
  // The link to the betslip sits in buttons alone; desktopButtons holds a single neutral button
  // without a link.
  return {
    id: DialogConstants[copyKind],
    contentStyle: DialogContentStyle.Alert,
    title: QVLocalisedString(`${copy}.title`),
    message: QVLocalisedString(`${copy}.message`, { limit }),
    buttons: [
      {
        id: 'positive',
        text: QVLocalisedString(`${copy}.positive`),
        style: 'primary',
        link: { kind: QuickLinkKind.NAVLINK, details: betslip },
      },
      { id: 'neutral', text: QVLocalisedString(`${copy}.neutral`), style: 'naked' },
    ],
    desktopButtons: [{ id: 'neutral', text: QVLocalisedString(`${copy}.desktopNeutral`), style: 'tertiary' }],
  };
}
