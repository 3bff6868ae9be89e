/*
 * Builds the dialog for location errors that have none of their own, with buttons to try again, to
 * reach the help page and to dismiss. The errors travel along in dialogData for the code that
 * renders the dialog.
 */
import { type DialogButton, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { LinkType } from '#/store/static/linkTypes';
import { getQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';

/** The dialog for a failed location check. Its frame leaves out the button that can't help with these errors. */
export function buildGeoComplyErrorDialog(
  troubleShooter?: readonly object[],
  hasNonRetryableError?: boolean,
): DialogConfig {
  // It has no link: useLocationDialogAnswers starts the new check when this id is pressed in this
  // dialog, so neither id can change alone.
  const positive: DialogButton = {
    id: 'positive',
    style: 'primary',
    text: QVLocalisedString('geoComply.errorModal.notVerified.buttons.tryAgain'),
    title: QVLocalisedString('geoComply.errorModal.notVerified.buttons.tryAgainLabel'),
  };
  const negative: DialogButton = {
    id: 'negative',
    style: 'secondary',
    text: QVLocalisedString('geoComply.errorModal.contactSupport.buttons.contactSupport'),
    title: QVLocalisedString('geoComply.errorModal.contactSupport.buttons.label'),
    link: getQuickLinkDetails({ linkType: LinkType.GeoComplyHelpPage }),
  };
  const neutral: DialogButton = {
    id: 'neutral',
    style: 'nakedWhite',
    text: QVLocalisedString('geoComply.errorModal.notVerified.buttons.dismiss'),
    title: QVLocalisedString('geoComply.errorModal.notVerified.buttons.dismissLabel'),
  };
  // Without a list there is no dialogData at all, and the flag is dropped with it; an empty list
  // still counts as given.
  return {
    id: 'DIALOG_ID_GEOCOMPLY_ERROR',
    contentStyle: DialogContentStyle.Modal,
    modalProps: { fullHeight: false },
    ...(troubleShooter && { dialogData: { troubleShooter, hasNonRetryableError } }),
    buttons: [positive, negative, neutral],
    desktopButtons: [neutral, positive, negative],
  };
}
