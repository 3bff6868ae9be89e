/*
 * Shows an icon, a title, a subtitle and the buttons that the dialog was given. A button with a
 * link becomes a quick link, one without a link a plain button. Either way a press is logged and
 * then answered to the alert state under the dialog's id, so whoever opened the dialog can tell
 * which button was chosen.
 */
import { EventNames } from '#/analytics/catalogue/eventNames';
import { EventCategories } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions, type DialogButton } from '#/navigation/model/alertSlice';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { QuickLinkAsButton } from '#/navigation/quickLinks/QuickLinkAsButton';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QuickLinkKind, type QuickLinkRecord } from '#/navigation/quickLinks/quickLinkRecord';
import { useDFSTabView } from '#/navigation/webFrame/header/useDFSTabView';
import type { ButtonType } from '#/design-system/sportsbook/buttons/buttonLooks';
import { Text } from '#/design-system/sportsbook/text/Text';

interface DownloadNativeAppModalProps {
  /** Of the dialog. */
  id: string;
  /**
   * Without buttons the dialog shows only its texts and offers no way to answer it.
   */
  buttons?: readonly DialogButton[];
}

/**
 * Names the module in each logged event and is also the label when the dialog is closed without a
 * link.
 */
const ANALYTICS_MODULE = 'betslip_blocked_modal';

/** Asks a customer of the mobile web site who makes a selection to get the app. */
export function DownloadNativeAppModal({ id, buttons = [] }: DownloadNativeAppModalProps) {
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  const { redirectUrl } = useDFSTabView();

  function press({ id: buttonId, text, link }: DialogButton) {
    // The link decides the event: with one it is a clicked call to action labelled with the
    // button's text, without one a closed modal.
    analytics.log(link ? EventNames.CLICKED_CTA : EventNames.CLOSED_MODAL, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: link ? text : ANALYTICS_MODULE,
      module: ANALYTICS_MODULE,
    });
    // Sent for link buttons as well, so following a link also answers the dialog.
    dispatch(alertActions.actionAlert({ dialogId: id, buttonId }));
  }

  return (
    <Column
      fill
      backgroundColor="content"
      paddingX="screenEdge"
      paddingTop="large"
      paddingBottom="screenEdge"
      alignChildren="center"
    >
      <Icon name="betslip" size={48} fill="primary" />
      <Text textAlign="center" fontVariation="bold" fontSize="smallheading" color="copy" marginTop="large">
        {QVLocalisedString('downloadNativeAppModal.title')}
      </Text>
      <Text textAlign="center" fontSize="subheading" color="copy" marginTop="siblingSpace" marginBottom="large">
        {QVLocalisedString('downloadNativeAppModal.subtitle')}
      </Text>
      {buttons.map((button) => {
        // Shared by both kinds of button, so that they look alike; the const assertion keeps
        // values such as '100%' as literal types.
        const look = {
          width: '100%',
          fill: true,
          minHeight: 44,
          marginLeft: 0,
          marginRight: 0,
          text: button.text,
          type: button.style as ButtonType | undefined,
          // Passed to the quick link too, which is how its press gets logged.
          onInteraction: () => press(button),
        } as const;
        // The makers of the fantasy app want to know whom it has sent.
        const quickLink = redirectUrl
          ? { kind: QuickLinkKind.HYPERLINK, details: { title: button.text, href: redirectUrl } }
          : (button.link as QuickLinkRecord);
        // Tests the button's own link and not quickLink, which is also set for a button without a
        // link whenever there is a redirect address. Otherwise a button that only closes the
        // dialog would lead away from the page.
        return button.link ? (
          <QuickLinkAsButton key={button.id} {...look} quickLink={quickLink} />
        ) : (
          <Button key={button.id} {...look} />
        );
      })}
    </Column>
  );
}
