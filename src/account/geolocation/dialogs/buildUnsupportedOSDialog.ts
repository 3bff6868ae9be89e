/*
 * Builds a dialog with a link to support and a button to dismiss. Unlike the general error dialog
 * it has no button to try again, since a new check would meet the same operating system.
 */
import { isMobileDevice } from '#/config/platform/platformChecks';
import { DisplaySize, displaySize } from '#/design-system/sportsbook/display/displaySize';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { type DialogButton, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { AnchorTarget } from '#/store/static/linkTypes';

/**
 * Worked out once, when the module is loaded, and shared by all dialogs built later. Both
 * conditions must hold: a small display on anything but a mobile device doesn't give full height.
 */
const fullHeight = isMobileDevice && displaySize() === DisplaySize.SMALL;

/** No location check can pass on this device's operating system. */
export function buildUnsupportedOSDialog(): DialogConfig {
  const text = QVLocalisedString('geoComply.errorModal.unsupportedOS.buttons.contactSupport.title');
  // The address is one of the localised texts, like the caption, so it can differ by language.
  const contactSupport: DialogButton = {
    id: 'negative',
    style: 'secondary',
    text,
    title: QVLocalisedString('geoComply.errorModal.unsupportedOS.buttons.contactSupport.label'),
    link: {
      kind: QuickLinkKind.HYPERLINK,
      details: {
        target: AnchorTarget.BLANK,
        title: text,
        href: QVLocalisedString('geoComply.errorModal.unsupportedOS.buttons.contactSupport.href'),
      },
    },
  };
  const dismiss: DialogButton = {
    id: 'neutral',
    style: 'nakedWhite',
    text: QVLocalisedString('geoComply.errorModal.unsupportedOS.buttons.dismiss'),
    title: QVLocalisedString('geoComply.errorModal.unsupportedOS.buttons.dismissLabel'),
  };
  return {
    id: DialogConstants.DIALOG_ID_GEOCOMPLY_UNSUPPORTED_OS,
    contentStyle: DialogContentStyle.Modal,
    modalProps: { fullHeight },
    buttons: [contactSupport, dismiss],
    desktopButtons: [dismiss, contactSupport],
  };
}
