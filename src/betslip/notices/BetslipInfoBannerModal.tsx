import LocalisedString from '#/config/copy/LocalisedString';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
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
  <Modal isVisible={isVisible}>
    <Column marginX="screenEdge" padding="base" gap="base" backgroundColor="plain" borderRadius="default">
      <Touchable
        alignSelf="end"
        accessibilityRole="button"
        accessibilityLabel={LocalisedString('modal.closeButton.label')}
        hitSlop={14}
        onInteraction={onClose}
      >
        <Icon name="cross" size={17} fill="copy" />
      </Touchable>
      <Text textAlign="center" lineHeight="large">
        {LocalisedString('betslip.globalSelectionsInfo.modalText')}
      </Text>
      <Button text={LocalisedString('betslip.globalSelectionsInfo.dismissButtonText')} onInteraction={onDismiss} />
    </Column>
  </Modal>
);
