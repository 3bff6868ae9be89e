import type { ReactNode, RefObject } from 'react';
import type { BottomSheetHandle } from '#/design-system/sheets/bottomSheet';
import { SheetBackdrop } from '#/design-system/sheets/bottomSheet/SheetBackdrop';
import { Column, QVBottomSheetModal, Row, Text, Touchable } from '#/design-system/sportsbook';

interface BottomSheetModalHandleProps {
  headerTitle: string;
  headerCtaLabel: string;
  onClose: () => void;
}

interface BottomSheetModalWrapperProps extends Omit<BottomSheetModalHandleProps, 'onClose'> {
  modalRef: RefObject<BottomSheetHandle | null>;
  contentComponent: ReactNode;
}

const BottomSheetModalHandle = ({ headerTitle, headerCtaLabel, onClose }: BottomSheetModalHandleProps) => (
  <Row height={56} paddingX="screenEdge" alignChildren="center">
    <Row fill />
    <Text fontSize="subheading" fontVariation="bold" color="heading" accessibilityRole="header">
      {headerTitle}
    </Text>
    <Row fill contentPosition="end">
      <Touchable effect="opacity" accessibilityRole="button" hitSlop={14} onInteraction={onClose}>
        <Text color="link">{headerCtaLabel}</Text>
      </Touchable>
    </Row>
  </Row>
);

/**
 * A sheet as high as its content, with a title and a way to close it. It has no line at its edge: only the dimmed page sets
 * it off from the white card below.
 */
export function BottomSheetModalWrapper({ modalRef, contentComponent, ...header }: BottomSheetModalWrapperProps) {
  const close = () => modalRef.current?.dismiss();
  return (
    <QVBottomSheetModal
      bottomSheetModalRef={modalRef}
      enableDynamicSizing
      hideBorder
      backdropComponent={SheetBackdrop}
      handleComponent={() => <BottomSheetModalHandle {...header} onClose={close} />}
    >
      <Column style={{ paddingBottom: 100 }}>{contentComponent}</Column>
    </QVBottomSheetModal>
  );
}
