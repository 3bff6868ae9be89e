/*
 * Builds the action that shows the dialog at a session's end. The id picks one of two sets of
 * texts and buttons: a confirmation for a log-out, or an offer to log back in for a timeout. Both
 * carry the caller's content, and the result still has to be dispatched.
 */
import { Product } from '#/config/environment/product';
import { alertActions, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';

export type LogoutDialogId = 'DIALOG_ID_SESSION_TIMEOUT' | 'DIALOG_ID_LOGOUT_SUCCESS';

type DialogTexts = Pick<DialogConfig, 'title' | 'message' | 'buttons'>;

const describeLogout = (content: string): DialogTexts => ({
  title: QVLocalisedString('account.logoutSuccess.title'),
  message: content,
  buttons: [
    {
      id: 'positive',
      style: 'primary',
      text: QVLocalisedString('account.logoutSuccess.button'),
      title: QVLocalisedString('account.logoutSuccess.label'),
    },
  ],
});

function describeTimeout(product: Product, content: string): DialogTexts {
  // `as const` keeps the id and style as literal types, since these objects are made apart from
  // the typed return value.
  const logIn = {
    id: 'positive',
    style: 'primary',
    text: QVLocalisedString('session.timeoutDialog.buttonText'),
    title: QVLocalisedString('session.timeoutDialog.buttonLabel'),
  } as const;
  const dismiss = {
    id: 'neutral',
    style: 'naked',
    text: QVLocalisedString('session.timeoutDialog.dismissButtonText'),
    title: QVLocalisedString('session.timeoutDialog.dismissButtonLabel'),
  } as const;
  return {
    title: QVLocalisedString('session.timeoutDialog.title'),
    message: `${QVLocalisedString('session.timeoutDialog.message')}\n\n${content}`,
    buttons: product === Product.SB ? [logIn, dismiss] : [logIn],
  };
}

/** Tells the customer that the session has ended. The content says what must be said of responsible gaming. */
export function logoutDialog(id: LogoutDialogId, product: Product, content: string) {
  const texts = id === 'DIALOG_ID_SESSION_TIMEOUT' ? describeTimeout(product, content) : describeLogout(content);
  return alertActions.showAlert({ id, contentStyle: DialogContentStyle.Alert, ...texts });
}
