import LocalisedString from '#/config/copy/LocalisedString';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BetslipInfoBannerModalProps {
  isVisible: boolean;
  /** The customer has read it and may want to see the banner again. */
  onClose(): void;
  /** The customer is done with banner and explanation. */
  onDismiss(): void;
}

/** What the banner is about. */
export const BetslipInfoBannerModal = ({ isVisible, onClose, onDismiss }: BetslipInfoBannerModalProps) => (
  <Modal isVisible={isVisible} touchableWithoutFeedback onTapOutside={onClose}>
    <Column marginX="screenEdge" padding="base" gap="base" backgroundColor="plain" borderRadius="default">
      <CloseButton alignSelf="end" margin={-10} onInteraction={onClose} />
      <Text textAlign="center" lineHeight="large">
        {LocalisedString('betslip.globalSelectionsInfo.modalText')}
      </Text>
      <Button text={LocalisedString('betslip.globalSelectionsInfo.dismissButtonText')} onInteraction={onDismiss} />
    </Column>
  </Modal>
);
