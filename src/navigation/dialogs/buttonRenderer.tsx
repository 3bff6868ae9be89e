import { Button } from '#/design-system/sportsbook/buttons/Button';
import type { ButtonType } from '#/design-system/sportsbook/buttons/buttonLooks';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { QuickLinkAsButton } from '../quickLinks/QuickLinkAsButton';
import type { QuickLinkRecord } from '../quickLinks/quickLinkRecord';
import { alertActions, type DialogButton } from '../model/alertSlice';
import { DialogConstants } from '../model/DialogConstants';

interface DialogFooterButtonProps {
  dialogId: string;
  button: DialogButton;
  isStacked: boolean;
}

function DialogFooterButton({ dialogId, button, isStacked }: DialogFooterButtonProps) {
  const dispatch = useStoreDispatch();
  const { id, text, title = text, style = 'primary', link } = button;
  const look = {
    text,
    accessibilityLabel: title,
    // The kit draws a type that it doesn't know as the primary one.
    type: style as ButtonType,
    effect: style === 'nakedWhite' ? ('opacity' as const) : undefined,
    fill: true,
    paddingX: !isStacked && style === 'nakedWhite' ? ('smaller' as const) : undefined,
    paddingY: 'smaller',
    marginTop: 0,
    marginBottom: 0,
    marginLeft: 0,
    marginRight: !isStacked && id === 'neutral' ? 'siblingSpace' : 0,
    onInteraction: () => void dispatch(alertActions.actionAlert({ dialogId, buttonId: id })),
  } as const;
  return link ? <QuickLinkAsButton {...look} quickLink={link as QuickLinkRecord} /> : <Button {...look} />;
}

/** Of the ways out of a location error: trying again where that can help, else the support. */
function isOffered(dialogId: string, buttonId: string, isNotRetriable: boolean) {
  if (dialogId !== DialogConstants.DIALOG_ID_GEOCOMPLY_ERROR) return true;
  return buttonId !== (isNotRetriable ? 'positive' : 'negative');
}

/** The buttons below a modal dialog. */
export function buttonRenderer(
  dialogId: string,
  buttons: readonly DialogButton[] = [],
  isStacked = false,
  isNotRetriable = false,
) {
  return buttons
    .filter(({ id }) => isOffered(dialogId, id, isNotRetriable))
    .map((button) => <DialogFooterButton key={button.id} dialogId={dialogId} button={button} isStacked={isStacked} />);
}
