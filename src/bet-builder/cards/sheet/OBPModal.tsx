/*
 * Pairs a hook that opens and closes a bottom sheet with the component that draws it. The owner
 * calls useOBPModal, hands obpModalRef and hideOBPModal to OBPModal, and opens the sheet with
 * showOBPModal. The ref links the two: while it is null, present and close are skipped.
 */
import { type ReactNode, useRef } from 'react';
import { type BottomSheetHandle, QVMaxHeightBottomSheetModal } from '#/design-system/sheets/bottomSheet';
import { SheetTitle } from '#/design-system/sheets/bottomSheet/SheetTitle';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logOBPModalOpenedThunk, type ModalType } from '../../analytics/cardEvents';

/**
 * Translation keys by kind of sheet. The names on the left are the values that OBPModal accepts as
 * its type, so a new kind of sheet needs an entry here.
 */
const headings = {
  periods: 'obp.bottomSheet.heading.periodPicker',
  players: 'obp.bottomSheet.heading.playerPicker',
  teams: 'obp.bottomSheet.heading.teamPicker',
  eventSwitcher: 'obp.eventSwitcher.title',
} as const;

/** Opens and closes the sheet that its owner draws beside itself. */
export function useOBPModal(modalType: ModalType, cardType = '') {
  const dispatch = useStoreDispatch();
  const obpModalRef = useRef<BottomSheetHandle>(null);
  return {
    obpModalRef,
    showOBPModal() {
      dispatch(logOBPModalOpenedThunk({ modalType, cardType }));
      obpModalRef.current?.present();
    },
    hideOBPModal: () => obpModalRef.current?.close(),
  };
}

interface OBPModalProps {
  type: keyof typeof headings;
  obpModalRef: React.Ref<BottomSheetHandle>;
  hideOBPModal(): void;
  children: ReactNode;
}

/** The sheet of every choice that a card leaves to the customer: period, players, team, game. */
export function OBPModal({ type, obpModalRef, hideOBPModal, children }: OBPModalProps) {
  // useSafeInsets is a hook although it stands in the markup, so nothing may return before it. Its
  // padding keeps the last choice clear of the bottom edge.
  return (
    <QVMaxHeightBottomSheetModal
      bottomSheetModalRef={obpModalRef}
      maxHeight="90%"
      showHandle
      handleComponent={() => (
        <SheetTitle
          title={QVLocalisedString(headings[type])}
          closeText={QVLocalisedString('obp.bottomSheet.closeAction')}
          onClose={hideOBPModal}
        />
      )}
    >
      <Column paddingBottom={useSafeInsets().bottom}>{children}</Column>
    </QVMaxHeightBottomSheetModal>
  );
}
