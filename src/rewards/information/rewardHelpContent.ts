import { copyTree } from '#/config/copy/QVLocalisedString';
import { requiredSetting } from '#/config/settings/settings';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import type { Reward } from '../model/rewardKinds';
import { generosityIconMap } from '../model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '../model/sweepstakeProperties';

interface RewardHelpContent {
  icon: TokenIconName;
  /** A drawing that the rewards service names; it goes first. */
  remoteIconUrl?: string;
  header: string;
  /** One text for each bullet. */
  body: readonly string[];
  /** The page that teaches more; the service may know of none. */
  educationLink?: string;
}

/** The kind as the education site writes it. Live profit boosts are explained with the others. */
function generateInfoModalLink(type: Reward['type']): string {
  if (type === 'LIVE_PROFIT_BOOST') return generateInfoModalLink('PROFIT_BOOST');
  const slug = type.toLowerCase().replaceAll('_', '-');
  return type === 'BONUS_BET' ? `${slug}s` : slug;
}

/** How a reward works, in the words of its kind, of the running campaign or of the token itself. */
export function getRewardHelpModalContent(reward: Reward): RewardHelpContent {
  const { type } = reward;
  const icon = generosityIconMap[type].iconName;
  if (type === 'ADAPTIVE') {
    const { title = '', iconUrl, howItWorksBullets = [], learnMoreUrl } = reward.content?.group ?? {};
    return { icon, remoteIconUrl: iconUrl, header: title, body: howItWorksBullets, educationLink: learnMoreUrl };
  }
  const educationLink = `https://www.${requiredSetting('USA_DOMAIN')}/rewards-101/${generateInfoModalLink(type)}`;
  const campaign = type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  if (campaign) {
    const { rewardHelpModal, staticPromoCode } = campaign;
    return {
      icon: campaign.iconName,
      header: rewardHelpModal.title,
      body: Object.values(rewardHelpModal.rows),
      educationLink: staticPromoCode
        ? `https://${PRIMARY_WEB_HOST}/promotions?promoCode=${encodeURIComponent(staticPromoCode)}`
        : educationLink,
    };
  }
  const { title, rows } = copyTree.generosity[type].rewardHelpModal;
  return { icon, header: title, body: Object.values<string>(rows), educationLink };
}
