/*
 * Fills the betslip's general help sheet with the explanation of one reward. An adaptive reward
 * carries its texts in its content, while for others they are looked up in the app's copy by type;
 * either way each line of the body becomes a check item.
 */
import type { Reward } from '#/rewards/model/rewardKinds';
import { copyTree } from '#/config/copy/QVLocalisedString';
import { BetslipHelpModal, type HelpCopy } from '../help/BetslipHelpModal';
import { CheckItem } from '../help/CheckItem';

type AdaptiveReward = Extract<Reward, { type: 'ADAPTIVE' }>;
/** An adaptive token brings its own explanation; of others the kind is enough. */
export type ExplainedReward = AdaptiveReward | { type: Exclude<Reward['type'], 'ADAPTIVE'> };

function getHelpCopy(reward: ExplainedReward): HelpCopy {
  const subtitle = QVLocalisedString('generosity.rewardHelpModal.subheading');
  if (reward.type === 'ADAPTIVE') {
    // Content and group may both be missing: the sheet then has an empty header and no items.
    const { title = '', howItWorksBullets = [] } = reward.content?.group ?? {};
    return { header: title, subtitle, body: howItWorksBullets };
  }
  // A new kind of reward needs a rewardHelpModal with a title and rows under its type in the copy.
  const { title, rows } = copyTree.generosity[reward.type].rewardHelpModal;
  // The items appear in the order of the keys in rows.
  return { header: title, subtitle, body: Object.values(rows) };
}

interface RewardHelpModalProps {
  reward: ExplainedReward;
  isVisible: boolean;
  onDismiss: () => void;
}

/** What a reward does to a bet. */
export const RewardHelpModal = ({ reward, ...modal }: RewardHelpModalProps) => (
  <BetslipHelpModal {...modal} copy={getHelpCopy(reward)} renderBodyItem={(text) => <CheckItem>{text}</CheckItem>} />
);
