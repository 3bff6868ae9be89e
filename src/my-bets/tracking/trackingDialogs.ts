import { type DialogButton, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';

const getCopy = () => QVLocalisedString('myBets.betDetails.betTracking');

type Notice = 'welcomeBanner' | 'firstBetTracked' | 'betLimitReached' | 'betLimitPerEventReached';

function createDialog(id: string, texts: Record<string, string>, buttons: DialogButton[]): DialogConfig {
  const { title, buttonConfirmation: _button, ...lines } = texts;
  const message = Object.values(lines).join('\n\n');
  return { id: `BET_TRACKING_${id}`, contentStyle: DialogContentStyle.Alert, title, message, buttons };
}

/** Something that the customer is told of tracking. */
export const createTrackingNotice = (notice: Notice) =>
  createDialog(notice, getCopy()[notice], [{ id: 'neutral', text: getCopy().welcomeBanner.buttonConfirmation }]);

/** Only one bet can be followed: which one is it to be? */
export const createSwapDialog = () =>
  createDialog('swapBetBanner', getCopy().swapBetBanner, [
    { id: 'positive', text: getCopy().iconInformation },
    { id: 'neutral', text: QVLocalisedString('betTracking.permissionPrompt.buttons.neutral') },
  ]);

export function createPermissionDialog(): DialogConfig {
  const { title, message, buttons } = QVLocalisedString('betTracking.permissionPrompt');
  return {
    id: 'BET_TRACKING_PERMISSION',
    contentStyle: DialogContentStyle.Alert,
    title,
    message,
    buttons: [
      { id: 'neutral', text: buttons.neutral },
      { id: 'positive', text: buttons.positive },
    ],
  };
}
