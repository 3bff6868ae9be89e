import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BetslipHelpModal } from '../help/BetslipHelpModal';
import { CheckItem } from '../help/CheckItem';

interface SavedBetInformationModalProps {
  isVisible: boolean;
  closeModal(): void;
}

/** How bets are kept for later. */
export function SavedBetInformationModal({ isVisible, closeModal }: SavedBetInformationModalProps) {
  const copy = QVLocalisedString('savedBetsContainer.modal');
  return (
    <BetslipHelpModal
      isVisible={isVisible}
      copy={{ header: copy.HeaderOne, subtitle: copy.bodyOne, body: [copy.bodyTwo, copy.bodythree, copy.bodyFour] }}
      renderBodyItem={(text) => <CheckItem>{text}</CheckItem>}
      primaryButtonText={copy.mainButton}
      onDismiss={closeModal}
    >
      <Icon name="save" size={48} fill="primary" />
    </BetslipHelpModal>
  );
}
