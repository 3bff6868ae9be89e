/*
 * Puts a summary header above one of five contents: skeletons, a log-in prompt, a failure message,
 * the cards or an empty message. The props bring the rewards and the sums, while the store tells
 * whether the customer is logged in and how the request for rewards stands. `drawContent` asks
 * these in order of precedence, and the header is drawn in each case.
 */
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { RewardsCardSkeleton } from '../cards/RewardsCardSkeleton';
import type { RewardsCardProps } from '../cards/RewardsCard';
import type { RewardOrXSellWallet } from '../model/rewardKinds';
import { areRewardsPending, haveRewardsFailed } from '../model/rewardsSlice';
import { PromotionHubGenerosityHeader } from './PromotionHubGenerosityHeader';
import { RewardCards } from './RewardCards';
import {
  RewardsCarouselEmptyContent,
  RewardsCarouselFailedContent,
  RewardsCarouselLoggedOutContent,
} from './RewardsCarouselMessages';

interface RewardsCarouselProps extends Omit<RewardsCardProps, 'reward'> {
  combinedRewardsAndXSellWallets: readonly RewardOrXSellWallet[];
  /** One card can stand for several. */
  rewardsCount: number;
  /** In dollars. */
  bonusBetsBalance: number;
  isLoading: boolean;
}

/**
 * The row hides its overflow, so a second skeleton that doesn't fit is cut off at the edge.
 */
const Skeletons = () => (
  <Row overflow="hidden" paddingLeft="screenEdge" gap="siblingSpace">
    <RewardsCardSkeleton />
    <RewardsCardSkeleton />
  </Row>
);

/** The customer's rewards under a line that sums them up, or what there is to say in their place. */
export function RewardsCarousel({ rewardsCount, bonusBetsBalance, isLoading, ...cards }: RewardsCarouselProps) {
  const isCustomer = useStateSelector(isLoggedIn);
  const isPending = useStateSelector(areRewardsPending);
  const haveFailed = useStateSelector(haveRewardsFailed);
  function drawContent() {
    // Comes before the log-in check, or someone whose log-in is under way would be asked to log
    // in.
    if (isLoading) return <Skeletons />;
    // A visitor gets the prompt whatever the state of the rewards.
    if (!isCustomer) return <RewardsCarouselLoggedOutContent />;
    // If a request has failed and is pending as well, the message stays and so does its button.
    if (haveFailed) return <RewardsCarouselFailedContent />;
    if (isPending) return <Skeletons />;
    // An empty list means "no rewards" just here, after loading, failure and waiting are ruled
    // out.
    return cards.combinedRewardsAndXSellWallets.length > 0 ? (
      <RewardCards {...cards} />
    ) : (
      <RewardsCarouselEmptyContent />
    );
  }
  return (
    <Column backgroundColor="content" paddingBottom="base">
      <PromotionHubGenerosityHeader
        titleText={QVLocalisedString('generosity.promotionsHub.rewardsBanner.titleLineOne')}
        subTitleText={isCustomer ? QVLocalisedString('generosity.promotionsHub.rewardsBanner.titleLineTwo') : ''}
        numberOfItems={rewardsCount}
        bonusBetsValue={bonusBetsBalance}
        iconName="GenerosityRewards"
        marginBottom="smaller"
      />
      {drawContent()}
    </Column>
  );
}
