/*
 * Shows the configured title, description and fee text in a modal with one button to close it.
 * Whether it is visible is up to the caller, who must react to the dismissal, as nothing here
 * closes it by itself.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button, Column, Text } from '#/design-system/sportsbook';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { ParseStringToStyledElements } from '#/design-system/sportsbook/text/ParseStringToStyledElements';
import { useBetFeesConfig } from './useBetFeesConfig';

interface PerBetTransactionFeeModalProps {
  isVisible: boolean;
  /**
   * Called by the button and by a tap outside alike, so both count as having dismissed the
   * explanation.
   */
  onDismiss(): void;
  /** In dollars. */
  feeAmount?: number;
}

/** Explains the fee that a bet costs. */
export function PerBetTransactionFeeModal({ isVisible, onDismiss, feeAmount }: PerBetTransactionFeeModalProps) {
  // Undefined when the configuration has no modal texts, and then nothing is drawn even if the
  // caller asks for it. Only a fee above 0 is filled into the fee text.
  const texts = useBetFeesConfig().getModalConfig(feeAmount);
  if (!texts) return null;
  return (
    <Modal isVisible={isVisible} fullWidth={false} touchableWithoutFeedback onTapOutside={onDismiss}>
      <Column gap="base" padding="base" backgroundColor="plain" borderRadius="default">
        <Text fontSize="heading" fontVariation="bold" accessibilityRole="header">
          {texts.title}
        </Text>
        <Text lineHeight={20}>{texts.description}</Text>
        <ParseStringToStyledElements lineHeight={20}>{texts.feeAmount ?? ''}</ParseStringToStyledElements>
        <Button
          {...fullWidthButton}
          type="secondary"
          text={texts.gotItButton}
          accessibilityHint={LocalisedString('betFee.modal.dismissButton.accessibilityHint')}
          onInteraction={onDismiss}
        />
      </Column>
    </Modal>
  );
}
