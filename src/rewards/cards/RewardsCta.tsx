/*
 * Draws the call to action of a reward or a bonus wallet. Both are first brought to one form of
 * link details, so the code after that rarely needs to tell them apart. A betslip link becomes a
 * button that adds the selection; other links are resolved to a route and become a navigation link
 * that logs the press. The callback runs last in both.
 */
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { asCopyKey } from '#/config/copy/QVLocalisedString';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { useAddToBetslipViaReward } from '#/markets/selections/references/useAddToBetslip';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { useStateSelector } from '#/store/useStateSelector';
import { isGenerosityXSellWallet, type RewardLinkDetails, type RewardOrXSellWallet } from '../model/rewardKinds';
import { RewardLinkDetailsTypes } from '../model/rewardVocabulary';
import { resolveLinkProps } from './rewardLinks';

/** Where a reward stands, for analytics. */
export interface RewardPlace {
  module: string;
  /**
   * Only reported with the press; it has no effect on what is drawn or where the link leads.
   */
  product?: string;
}

interface RewardsCtaProps extends RewardPlace {
  reward: RewardOrXSellWallet;
  /** The customer has followed it. */
  onInteraction(): void;
}

/**
 * A wallet has no link of its own, so one is put together from its type, which picks the label's
 * copy key and also travels along as xSellType. A reward may have no link details, so callers must
 * expect undefined.
 */
const getLinkDetails = (reward: RewardOrXSellWallet): RewardLinkDetails | undefined =>
  isGenerosityXSellWallet(reward)
    ? {
        type: RewardLinkDetailsTypes.XSell,
        label: QVLocalisedString(asCopyKey(`generosity.${reward.type}.rewardsSheet.cta`)),
        xSellType: reward.type,
      }
    : reward.linkDetails;

/** Puts the reward's selection on the betslip, or opens the page that the reward is meant for. */
export function RewardsCta({ reward, module, product, onInteraction }: RewardsCtaProps) {
  const { analytics } = useDependencies();
  const addToBetslip = useAddToBetslipViaReward();
  const eventTypes = useStateSelector((state) => state.static.eventTypes);
  const link = getLinkDetails(reward);
  const { label = '', marketId, selectionId } = link ?? {};
  if (link?.type === RewardLinkDetailsTypes.AddToBetslip) {
    // Without both ids there is no selection to add, so no button is drawn.
    if (!marketId || !selectionId) return null;
    // The callback runs only after the promise resolves, so the sheet stays open while the
    // selection is being added.
    const add = () => void addToBetslip([{ marketId, selectionId }]).then(onInteraction);
    return <Button {...buttonInRow} type="secondary" text={label} onInteraction={add} />;
  }
  const { route, parameters } = resolveLinkProps(eventTypes, link);
  if (!route) return null;
  function leave() {
    const { type, description = '' } = reward;
    // The log comes before the callback that closes the sheet. A wallet has no id to report and
    // sends null, so its entries are told apart by type and name.
    analytics.log(EventNames.REWARDS_READABLE_CTA_CLICKED, {
      linkUrl: route,
      linkText: label,
      module,
      product,
      rewardId: isGenerosityXSellWallet(reward) ? null : reward.id,
      rewardName: `${type.toLowerCase()} _${description}`,
      rewardType: type,
      linkType: 'deep_link',
      tab: 'sportsbook',
    });
    onInteraction();
  }
  return (
    <LinkAsButton
      {...buttonInRow}
      type="secondary"
      text={label}
      // What to do with bonus funds takes more words.
      numberOfLinesText={isGenerosityXSellWallet(reward) ? 0 : 1}
      route={route}
      parameters={parameters}
      onInteraction={leave}
    />
  );
}
