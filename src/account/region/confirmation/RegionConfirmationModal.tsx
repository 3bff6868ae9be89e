/*
 * Mounts the region question from the state in `RegionContext`, and has the customer located anew
 * when their location is rejected. The two are linked through the context, which supplies both the
 * search and the question.
 */
import { useContext, useEffect } from 'react';
import { RegionContext } from '#/config/session/RegionContext';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { useStateSelector } from '#/store/useStateSelector';
import { selectIsLocationRejected } from '../../model/geolocationSelectors';
import { ConfirmRegionComponent } from './ConfirmRegionComponent';

/** Asks a customer who has travelled where to play. */
export function RegionConfirmationModal() {
  const { confirmationModalState, findCustomer } = useContext(RegionContext);
  const isRejected = useStateSelector(selectIsLocationRejected);
  // Over the border there may be betting, too.
  useEffect(() => (isRejected ? findCustomer?.() : undefined), [isRejected, findCustomer]);
  // Without a located region there is nothing to confirm. This return has to stay below the hooks.
  if (!confirmationModalState?.gpsRegion) return null;
  // Visibility belongs to the modal; what remains are the props of the question, whose `onClose`
  // also serves a tap outside.
  const { isVisible, ...question } = confirmationModalState;
  return (
    <Modal isVisible={isVisible} fullWidth={false} touchableWithoutFeedback onTapOutside={question.onClose}>
      <ConfirmRegionComponent {...question} />
    </Modal>
  );
}
