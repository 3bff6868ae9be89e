/*
 * Draws the bottom row of a rewards card, with the call to action and the information button.
 * useHasCta judges by the kind of reward and the current route, and the footer then rules out
 * expired rewards. RewardsCta works out the link itself and receives the remaining place props for
 * analytics. The information button widens to fill the row when there is no call to action.
 */
import { findRouteNameFrom } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { isGenerosityXSellWallet, type RewardOrXSellWallet } from '../model/rewardKinds';
import { FOOTER_BUTTON_SIZE } from './rewardCardSizes';
import { checkRewardDeeplinkIsHidden } from './rewardLinks';
import { type RewardPlace, RewardsCta } from './RewardsCta';

/**
 * The narrow form shows only an icon, so the accessibility label is set in both forms. The width
 * is left undefined in the wide form to let the fill decide it.
 */
const CardInfoButton = ({ isFullWidth, onInteraction }: { isFullWidth: boolean; onInteraction(): void }) => (
  <Touchable
    direction="row"
    fill={isFullWidth}
    width={isFullWidth ? undefined : FOOTER_BUTTON_SIZE}
    height={FOOTER_BUTTON_SIZE}
    alignChildren="center"
    contentPosition="center"
    gap="siblingSpace"
    borderWidth={1}
    borderColor="tertiaryButton"
    borderRadius="default"
    backgroundColor="content"
    effect="opacity"
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('accessibility.information')}
    onInteraction={onInteraction}
  >
    <Icon name="information" size={20} fill="tertiaryButton" />
    {isFullWidth && (
      <Text color="tertiaryButton">{QVLocalisedString('generosity.rewardCard.informationModal.label')}</Text>
    )}
  </Touchable>
);

/** A page that shows what the reward leads to has no use for the way there. */
function useHasCta(reward: RewardOrXSellWallet): boolean {
  // Read before the early return for wallets, because a hook must run on each render whichever
  // kind of reward comes in.
  const routeName = findRouteNameFrom(useRouterSelector((state) => state?.route.name));
  // Wallets carry no link details to check, so the route has no say and they count as having a
  // call to action.
  if (isGenerosityXSellWallet(reward)) return true;
  const { linkDetails } = reward;
  // Without link details or a known route there is nothing to compare, and the answer is no.
  return Boolean(linkDetails && routeName && !checkRewardDeeplinkIsHidden(routeName, linkDetails.type));
}

interface RewardsCardFooterProps extends RewardPlace {
  reward: RewardOrXSellWallet;
  isExpired: boolean;
  /** Explains the kind of reward. */
  openInformationModal?(): void;
  /** The customer has followed the card's call to action. */
  onCloseSheet(): void;
}

export function RewardsCardFooter({
  reward,
  isExpired,
  openInformationModal,
  onCloseSheet,
  ...place
}: RewardsCardFooterProps) {
  // The hook stands first on purpose: after !isExpired it would be skipped for expired rewards,
  // and the order of hooks would change once a reward expires.
  const hasCta = useHasCta(reward) && !isExpired;
  return (
    <Row gap="siblingSpace">
      {hasCta && (
        <Row fill>
          <RewardsCta {...place} reward={reward} onInteraction={onCloseSheet} />
        </Row>
      )}
      {openInformationModal && !isGenerosityXSellWallet(reward) && (
        <CardInfoButton isFullWidth={!hasCta} onInteraction={openInformationModal} />
      )}
    </Row>
  );
}
