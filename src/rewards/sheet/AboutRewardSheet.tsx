import type { ComponentProps } from 'react';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { ModalBackButton } from '#/design-system/sheets/modal/ModalBackButton';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';

interface AboutRewardSheetProps extends Pick<
  ComponentProps<typeof BottomSheetModal>,
  'isVisible' | 'onBeforeClose' | 'onAfterClose' | 'children'
> {
  title: string;
  /** For a sheet that comes back when this one has gone. */
  hasBackButton: boolean;
  /** The customer asks to close it. */
  onClose(): void;
}

/** The sheet in which more is told of a reward. */
export const AboutRewardSheet = ({ title, hasBackButton, onClose, children, ...sheet }: AboutRewardSheetProps) => (
  <BottomSheetModal {...sheet} fullWidth onTapOutside={onClose}>
    <SheetPanel>
      <ModalHeader
        title={title}
        height={54}
        alignHeader="center"
        startElement={hasBackButton && <ModalBackButton onInteraction={onClose} />}
        closeButtonText="generosity.rewardsSheet.closeButtonNative"
        closeButtonAction={onClose}
      />
      {children}
    </SheetPanel>
  </BottomSheetModal>
);
