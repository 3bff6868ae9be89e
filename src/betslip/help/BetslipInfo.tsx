import { type ReactElement, type ReactNode, useState } from 'react';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { BetslipHelpModal, type HelpCopy } from './BetslipHelpModal';

interface BetslipInfoProps {
  copy: HelpCopy;
  renderBodyItem?: (text: string) => ReactElement;
  /** A picture above the texts. */
  children?: ReactNode;
  accessibilityLabel?: string;
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  secondaryButtonText?: string;
  /** Without it there is no such button. What leads to another screen waits for `onAfterClose`. */
  onSecondaryButtonPress?: () => void;
  onDismiss?: () => void;
  onAfterClose?: () => void;
}

/** Beside the title of a section: a button that explains the bets in it. */
export function BetslipInfo({
  copy,
  children,
  accessibilityLabel = `${copy.header}, ${QVLocalisedString('accessibility.information')}`,
  onPrimaryButtonPress,
  onSecondaryButtonPress,
  onDismiss,
  ...modal
}: BetslipInfoProps) {
  const [isOpen, setIsOpen] = useState(false);
  const closeAfter = (action: (() => void) | undefined) => () => {
    action?.();
    setIsOpen(false);
  };
  return (
    <>
      <InformationButton accessibilityLabel={accessibilityLabel} onInteraction={() => setIsOpen(true)} />
      <BetslipHelpModal
        {...modal}
        isVisible={isOpen}
        copy={copy}
        onDismiss={closeAfter(onDismiss)}
        onPrimaryButtonPress={closeAfter(onPrimaryButtonPress)}
        onSecondaryButtonPress={onSecondaryButtonPress && closeAfter(onSecondaryButtonPress)}
      >
        {children}
      </BetslipHelpModal>
    </>
  );
}
