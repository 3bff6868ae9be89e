/*
 * Builds a dialog with two ways on: download the plugin from the given address, or check again.
 * The download button carries its own link, while the neutral one has none and is answered in
 * useLocationDialogAnswers, which finds it by dialog id and button id.
 */
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { AnchorTarget } from '#/store/static/linkTypes';

/** Offers the location plugin, without which no check can pass. */
export function buildDownloadDialog(downloadAddress: string): DialogConfig {
  // Used as the button's caption and as the title of its link, so the two stay the same.
  const text = QVLocalisedString('geoComply.download.buttons.download');
  return {
    id: DialogConstants.DIALOG_ID_GEOCOMPLY_DOWNLOAD,
    contentStyle: DialogContentStyle.Modal,
    modalProps: { overflow: 'visible' },
    buttons: [
      {
        id: 'neutral',
        style: 'secondary',
        text: QVLocalisedString('geoComply.download.buttons.retry'),
        title: QVLocalisedString('geoComply.download.buttons.retryLabel'),
      },
      {
        id: 'positive',
        style: 'primary',
        text,
        title: QVLocalisedString('geoComply.download.buttons.downloadLabel'),
        link: {
          kind: QuickLinkKind.HYPERLINK,
          details: { target: AnchorTarget.BLANK, title: text, href: downloadAddress },
        },
      },
    ],
  };
}
