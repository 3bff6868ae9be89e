import { createElement } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { alertActions, type DialogConfig, type DialogModalProps } from '../model/alertSlice';
import { buttonRenderer } from './buttonRenderer';
import { mapDialogIdToModalComponent } from './mapDialogIdToModalComponent';
import { DialogConstants } from '../model/DialogConstants';

const DEFAULT_MODAL_PROPS: DialogModalProps = { fullHeight: false, fullWidth: true };

/** The frame of a modal dialog around the body that belongs to its id. */
export function AlertModal(dialog: DialogConfig) {
  const { store } = useDependencies();
  const isInWideWindow = useDisplaySize() === DisplaySize.LARGE;
  const { id, buttons, modalProps = DEFAULT_MODAL_PROPS } = dialog;
  const { small, fullHeight, fullWidth, shouldCloseOnOverlayClick, contentStyles, overflow } = modalProps;
  const { shouldCloseOnTapOutside = true, touchableWithoutFeedback = true } = modalProps;

  const body = createElement(mapDialogIdToModalComponent(id), { ...dialog, modalProps });

  const pressClose = () => void store.dispatch(alertActions.actionAlert({ dialogId: id, buttonId: 'close' }));

  return (
    <Modal
      isVisible
      // A phone gives it a screen of its own.
      disableNativeModal={isNative}
      animateFromBottom={false}
      {...{
        small,
        fullHeight,
        fullWidth,
        shouldCloseOnOverlayClick,
        contentStyles,
        overflow,
        touchableWithoutFeedback,
      }}
      {...(isInWideWindow && { fullWidth: false })}
      onTapOutside={shouldCloseOnTapOutside ? pressClose : undefined}
      onAfterClose={() => void store.dispatch(alertActions.clearAlert(id))}
    >
      {id === DialogConstants.DIALOG_ID_GEOCOMPLY_DOWNLOAD ? (
        <Column margin="screenEdge" padding="base" gap="siblingSpace" backgroundColor="modal" borderRadius="default">
          {body}
          {buttonRenderer(id, buttons, true)}
        </Column>
      ) : isInWideWindow ? (
        <Column maxHeight="90%" borderRadius="default" overflow="hidden">
          {body}
        </Column>
      ) : (
        body
      )}
    </Modal>
  );
}
