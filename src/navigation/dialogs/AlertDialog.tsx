import { useEffect, useEffectEvent } from 'react';
import type { AlertButton } from 'react-native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { noteAnswer } from '#/design-system/layers/doublePress';
import { alertWindow } from '#/shell/alertWindow';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { opensOutside } from '../links/opensOutside';
import { type QuickLinkRecord, QuickLinkKind } from '../quickLinks/quickLinkRecord';
import type { InnerRouter } from '../router/routerTypes';
import type { DialogButton, DialogConfig } from '../model/alertSlice';
import { hasEnded } from '../model/appStateSlice';
import type { ContentFactory, DialogContentContext } from './dialogContent';

const BUTTON_ORDER = ['close', 'neutral', 'negative', 'positive'];

/** The one that declines, or that only says "Okay", is pressed by Escape and "back" in a browser, too. */
function getStyle({ id, style, link }: DialogButton, { length }: readonly DialogButton[]): AlertButton['style'] {
  if (style === 'destructive') return 'destructive';
  const leavesAllAsItIs = !link && (length === 1 || style === 'naked');
  return id === 'negative' || leavesAllAsItIs ? 'cancel' : 'default';
}

/** In the order in which the platform's window lays them out. */
export function orderButtons(buttons: readonly DialogButton[]): DialogButton[] {
  return BUTTON_ORDER.flatMap((id) => buttons.find((button) => button.id === id) ?? []);
}

export const openWebView = (navigate: InnerRouter['navigate']) => (title: string, uri: string) =>
  navigate(RouteNames.WEB_VIEW_MODAL, { title, uri, exit: RouteNames.BETSLIP });

function followLink(link: QuickLinkRecord, { navigate }: InnerRouter) {
  if (link.kind === QuickLinkKind.HYPERLINK) {
    const { title = '', href } = link.details;
    if (opensOutside(href)) void openExternalUrl(href);
    else openWebView(navigate)(title, href);
  }
  if (link.kind === QuickLinkKind.NAVLINK && link.details.route) {
    navigate(link.details.route, link.details.parameters ?? {});
  }
}

/** What the customer agreed to when the app that asked was still there may be out of date. */
function tellNotDone(answer: string) {
  const copy = 'app.dialogMessages.ANSWERED_TOO_LATE';
  const buttons = [{ text: QVLocalisedString(`${copy}.neutral`) }];
  alertWindow(QVLocalisedString(`${copy}.title`), QVLocalisedString(`${copy}.message`, { answer }), buttons);
}

interface AlertWindowProps {
  dialog: DialogConfig;
  context: DialogContentContext;
}

/** Opens the platform's window once, however often it is drawn. */
function AlertWindow({ dialog, context }: AlertWindowProps) {
  const { store } = useDependencies();
  const open = useEffectEvent(() => {
    const { id: dialogId, title = '', message, buttons = [] } = dialog;
    const { dialogDispatch, router } = context;
    const platformButtons = orderButtons(buttons).map((button) => ({
      text: button.text,
      style: getStyle(button, buttons),
      onPress: () => {
        const { id: buttonId, text, link } = button;
        noteAnswer();
        // The platform's window may outlast the app.
        if (hasEnded(store.getState())) return buttonId === 'positive' && buttons.length > 1 && tellNotDone(text);
        dialogDispatch.actionAlert({ dialogId, buttonId });
        if (link) followLink(link as QuickLinkRecord, router.router);
      },
    }));
    alertWindow(title, message, platformButtons, { cancelable: false });
  });
  useEffect(() => open(), []);
  return null;
}

/** Content of the platform's own alert window. */
export const AlertDialog: ContentFactory = (dialog) =>
  function drawAlertWindow(context) {
    return <AlertWindow dialog={dialog} context={context} />;
  };

export const StackedDialog = AlertDialog;
