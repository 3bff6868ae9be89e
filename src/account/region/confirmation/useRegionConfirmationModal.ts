import { useState } from 'react';
import type { Dependencies } from '#/app/dependencies';

interface RegionConfirmationInputs {
  /** Absent until the app can run behind the question. */
  dependencies: Dependencies | undefined;
  gpsRegion: string | null;
  willShowModal: boolean;
}

/** Asks about each place once, however often the app finds the customer there. */
export function useRegionConfirmationModal({ dependencies, gpsRegion, willShowModal }: RegionConfirmationInputs) {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const [asked, setAsked] = useState({ gpsRegion, hasAsked: false });
  if (asked.gpsRegion !== gpsRegion) setAsked({ gpsRegion, hasAsked: false });

  function showModal() {
    if (!dependencies || !willShowModal || asked.hasAsked) return;
    setAsked({ gpsRegion, hasAsked: true });
    setIsModalVisible(true);
  }
  return { isModalVisible, showModal, hideModal: () => setIsModalVisible(false) };
}
