import LocalisedString from '#/config/copy/LocalisedString';
import { SportsbookBonusFunds } from '#/design-system/talvora/icon/sportsbookIcons';
import { BetslipHelpModal } from '../../help/BetslipHelpModal';
import { CheckItem } from '../../help/CheckItem';

/** What bonus funds are, and what they can't be used with. */
export const BonusFundsHelpModal = ({ isVisible, dismiss }: { isVisible: boolean; dismiss: () => void }) => (
  <BetslipHelpModal
    isVisible={isVisible}
    onDismiss={dismiss}
    copy={{
      header: LocalisedString('betslipRewards.bonusFunds.helpModal.header'),
      subtitle: LocalisedString('betslipRewards.bonusFunds.helpModal.subtitle'),
      body: [
        LocalisedString('betslipRewards.bonusFunds.helpModal.body.row1'),
        LocalisedString('betslipRewards.bonusFunds.helpModal.body.row2'),
        LocalisedString('betslipRewards.bonusFunds.helpModal.body.row3'),
      ],
    }}
    renderBodyItem={(text) => <CheckItem>{text}</CheckItem>}
    guideButtonText={LocalisedString('betslipRewards.bonusFunds.helpModal.secondaryButton')}
  >
    <SportsbookBonusFunds />
  </BetslipHelpModal>
);
