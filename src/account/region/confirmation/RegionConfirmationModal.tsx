import { useContext } from 'react';
import { RegionContext } from '#/config/session/RegionContext';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { ConfirmRegionComponent } from './ConfirmRegionComponent';

/** Asks a customer who has travelled where to play. */
export function RegionConfirmationModal() {
  const { confirmationModalState } = useContext(RegionContext);
  if (!confirmationModalState?.gpsRegion) return null;
  const { isVisible, ...question } = confirmationModalState;
  return (
    <Modal isVisible={isVisible} fullWidth={false} touchableWithoutFeedback onTapOutside={question.onClose}>
      <ConfirmRegionComponent {...question} />
    </Modal>
  );
}
