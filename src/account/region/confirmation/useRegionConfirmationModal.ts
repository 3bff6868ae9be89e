import { useState } from 'react';
import type { Dependencies } from '#/app/dependencies';

interface RegionConfirmationInputs {
  /** Absent until the app can run behind the question. */
  dependencies: Dependencies | undefined;
  gpsRegion: string | null;
  willShowModal: boolean;
}

/** Asks about each place once, however often the app finds the customer there; a question goes with its place. */
export function useRegionConfirmationModal({ dependencies, gpsRegion, willShowModal }: RegionConfirmationInputs) {
  const [asked, setAsked] = useState({ gpsRegion, hasAsked: false, isOpen: false });
  if (asked.gpsRegion !== gpsRegion) setAsked({ gpsRegion, hasAsked: false, isOpen: false });

  function showModal() {
    if (!dependencies || !willShowModal || asked.hasAsked) return;
    setAsked({ gpsRegion, hasAsked: true, isOpen: true });
  }
  return {
    isModalVisible: asked.isOpen,
    showModal,
    hideModal: () => setAsked((current) => ({ ...current, isOpen: false })),
  };
}
