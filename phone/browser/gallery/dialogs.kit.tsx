/*
 * Shows the app's dialogs as gallery sections, each in a column of fixed height that clips what
 * overflows. A small wrapper turns a dialog configuration into a component, so most sections are
 * just a configuration, either built by the app's own builders or written out here. Those
 * configurations are made once as the module loads and reused on each render. The transfer screen
 * is the exception, as it renders its body directly without the alert modal.
 */
import { buildGeoComplyErrorDialog } from '#/account/geolocation/dialogs/buildGeoComplyErrorDialog';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { AlertModal } from '#/navigation/dialogs/AlertModal';
import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { TransferScreenBody } from '#/casino/transfer/TransferScreenBody';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { createSwapDialog, createTrackingNotice } from '#/my-bets/lockScreen/trackingDialogs';
import { LocationErrorType } from '#/account/geolocation/dialogs/LocationErrorType';
import type { GalleryKit } from './galleryTypes.ts';

/** A dialog in a screen of its own. */
const shown = (dialog: DialogConfig) => () => (
  <Column height={660} overflow="hidden">
    <AlertModal {...dialog} />
  </Column>
);

/**
 * The const assertion keeps the names as literal types instead of string, so a misspelt one can be
 * caught when it is passed to the notice builder.
 */
const trackingNotices = ['welcomeBanner', 'firstBetTracked', 'betLimitReached', 'betLimitPerEventReached'] as const;

/**
 * Covers a reason with a title and HTML in its message, and one with a plain message alone.
 */
const reasons = [
  {
    type: 'rejection',
    title: 'VPN detected',
    message: 'Turn off your <b>VPN</b>. <a href="https://help.quorvel.example/">How?</a>',
  },
  { type: 'rejection', message: 'Turn on Wi-Fi' },
];

/**
 * The two location builders and the written-out dialogs come first, then the notice names are
 * mapped to entries and spread in, adding four sections such as 'Bets on the lock screen:
 * welcomeBanner'. Spreading at this point places them between the shared bet and the swap dialog.
 * Names must stay distinct, because a later equal key would replace the earlier section.
 */
const kit: GalleryKit = {
  title: 'Dialogs',
  sections: {
    'Location not verified': shown(buildGeoComplyErrorDialog()),
    'Location refused': shown(buildGeoComplyErrorDialog(reasons, true)),
    'Precise location is off': shown({
      id: DialogConstants.DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR,
      contentStyle: DialogContentStyle.Modal,
      dialogData: LocationErrorType.LOCATION_PRECISE,
      buttons: [{ id: 'positive', text: 'Turn on in settings' }],
    }),
    'Location plug-in': shown({
      id: DialogConstants.DIALOG_ID_GEOCOMPLY_DOWNLOAD,
      contentStyle: DialogContentStyle.Modal,
      buttons: [
        { id: 'neutral', text: 'Try again', style: 'secondary' },
        { id: 'positive', text: 'Get the plugin' },
      ],
    }),
    'Shared bet on its way': shown({
      id: DialogConstants.DIALOG_ID_BETSLIP_DEEPLINK_FETCHING,
      contentStyle: DialogContentStyle.Modal,
    }),
    ...Object.fromEntries(
      trackingNotices.map((notice) => [`Bets on the lock screen: ${notice}`, shown(createTrackingNotice(notice))]),
    ),
    'Bets on the lock screen: another one': shown(createSwapDialog()),
    'Transfer to another product': () => (
      <Column height={660}>
        <TransferScreenBody
          toXSell
          xSellProduct="RACING"
          transferSettings={{ footerTitle: 'Quorvel Racing', footerBody: 'Licensed in your state' }}
        />
      </Column>
    ),
  },
};

export default kit;
