/*
 * Draws the bottom row of a reward card: an optional action button and an information button that
 * takes up the space when there is no action. RewardCardFooter decides from the expiry, the
 * current route and the link type whether an action belongs here, then hands the remaining props
 * to RewardAction. That component splits by link type, either adding a selection to the betslip or
 * linking to a resolved route. Both ways end in onLeave.
 */
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { findRouteNameFrom } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useAddToBetslipViaReward } from '#/markets/selections/references/useAddToBetslip';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';
import type { Reward } from '../model/rewardKinds';
import { RewardLinkDetailsTypes } from '../model/rewardVocabulary';
import { checkRewardDeeplinkIsHidden, resolveLinkProps } from './rewardLinks';

interface RewardActionProps {
  reward: Reward;
  /** Where the card stands, for analytics. */
  module: string;
  onLeave(): void;
}

/** Puts the reward's selection on the betslip, or opens the page that the reward is meant for. */
function RewardAction({ reward, module, onLeave }: RewardActionProps) {
  // The hooks come before the early returns below, because React needs the same hooks in the same
  // order on each render.
  const { analytics } = useDependencies();
  const addToBetslip = useAddToBetslipViaReward();
  const eventTypes = useStateSelector((state) => state.static.eventTypes);
  const { id, type, description = '', linkDetails } = reward;
  // A reward may have no link details; the empty object keeps the destructuring from throwing and
  // leaves both ids undefined.
  const { label = '', marketId, selectionId } = linkDetails ?? {};
  if (linkDetails?.type === RewardLinkDetailsTypes.AddToBetslip) {
    // A selection is identified by market and selection together, so with either one missing no
    // button is drawn.
    if (!marketId || !selectionId) return null;
    // onLeave waits until the promise resolves, so the card is not left while the selection is
    // still being added. If the promise rejects, onLeave is not called.
    const add = () => void addToBetslip([{ marketId, selectionId }]).then(onLeave);
    return <Button {...buttonInRow} type="secondary" text={label} onInteraction={add} />;
  }
  const { route, parameters } = resolveLinkProps(eventTypes, linkDetails);
  // Link details that resolve to no route give no button, so a press always has somewhere to go.
  if (!route) return null;
  function leave() {
    // Logged before onLeave, while the card is still in place. The reward name joins the
    // lower-cased type and the description: type ADAPTIVE with description "Boost" gives "adaptive
    // _Boost", and without a description it ends after the underscore.
    analytics.log(EventNames.REWARDS_READABLE_CTA_CLICKED, {
      linkUrl: route,
      linkText: label,
      module,
      rewardId: id,
      rewardName: `${type.toLowerCase()} _${description}`,
      rewardType: type,
      linkType: 'deep_link',
      tab: 'sportsbook',
    });
    onLeave();
  }
  return (
    <LinkAsButton
      {...buttonInRow}
      type="secondary"
      text={label}
      route={route}
      parameters={parameters}
      onInteraction={leave}
    />
  );
}

/**
 * Everything RewardAction needs is inherited, so the rest props of the footer can be spread onto
 * it unchanged.
 */
interface RewardCardFooterProps extends RewardActionProps {
  isExpired: boolean;
  onShowInformation(): void;
}

export function RewardCardFooter({ isExpired, onShowInformation, ...action }: RewardCardFooterProps) {
  // The router state may not be there yet, in which case there is no name to look up and the
  // action stays away.
  const routeName = findRouteNameFrom(useRouterSelector((state) => state?.route.name));
  const linkType = action.reward.linkDetails?.type;
  // An action needs a reward that has not expired, a link type, a known route and a link that is
  // not hidden on that route. The result also sets the shape of the information button: 44 wide
  // with only an icon beside an action, or filling the row with a label without one.
  const hasAction = !isExpired && linkType && routeName && !checkRewardDeeplinkIsHidden(routeName, linkType);
  return (
    <Row gap="siblingSpace">
      {hasAction && <RewardAction {...action} />}
      <Touchable
        direction="row"
        fill={!hasAction}
        width={hasAction ? 44 : undefined}
        height={44}
        alignChildren="center"
        contentPosition="center"
        gap="smaller"
        borderWidth={1}
        borderColor="default"
        borderRadius="default"
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('accessibility.information')}
        onInteraction={onShowInformation}
      >
        <Icon name="information" size={20} fill="link" />
        {!hasAction && <Text color="link">{QVLocalisedString('generosity.rewardCard.informationModal.label')}</Text>}
      </Touchable>
    </Row>
  );
}
