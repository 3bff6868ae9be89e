import type { Reward } from '#/rewards/model/rewardKinds';
import { copyTree } from '#/config/copy/QVLocalisedString';
import { BetslipHelpModal, type HelpCopy } from '../help/BetslipHelpModal';
import { CheckItem } from '../help/CheckItem';

/** An adaptive token brings its own explanation. */
function getHelpCopy(reward: Reward): HelpCopy {
  const subtitle = QVLocalisedString('generosity.rewardHelpModal.subheading');
  if (reward.type === 'ADAPTIVE') {
    const { title = '', howItWorksBullets = [] } = reward.content?.group ?? {};
    return { header: title, subtitle, body: howItWorksBullets };
  }
  const { title, rows } = copyTree.generosity[reward.type].rewardHelpModal;
  return { header: title, subtitle, body: Object.values(rows) };
}

interface RewardHelpModalProps {
  reward: Reward;
  isVisible: boolean;
  onDismiss: () => void;
}

/** What a reward does to a bet. */
export const RewardHelpModal = ({ reward, ...modal }: RewardHelpModalProps) => (
  <BetslipHelpModal {...modal} copy={getHelpCopy(reward)} renderBodyItem={(text) => <CheckItem>{text}</CheckItem>} />
);
