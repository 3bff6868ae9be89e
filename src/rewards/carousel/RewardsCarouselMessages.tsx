/*
 * Holds the messages that take the place of the reward cards: none to show, not logged in, or not
 * available. They share one centred layout with an icon and a title, and differ in what they put
 * below it. `RewardsCarousel` decides which one is shown; the messages keep no state of their own.
 */
import type { ReactNode } from 'react';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { JoinButton } from '#/navigation/entry/JoinButton';
import { LoginButton } from '#/navigation/entry/LoginButton';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { rewardsActions } from '../model/rewardsSlice';

/**
 * Shared by the log-in and join buttons, so that they stay the same height and text size side by
 * side. `as const` keeps 'subheading' a literal type instead of a plain string.
 */
const entryButton = { ...buttonInRow, minHeight: 45, fontSize: 'subheading' } as const;

/** Stands where the rewards would. */
const RewardsCarouselMessage = ({ title, children }: { title: string; children: ReactNode }) => (
  <Column alignChildren="center" gap="siblingSpace" paddingX="screenEdge" paddingTop="siblingSpace">
    <Box aria-hidden>
      <RewardIcon iconName="GenerosityRewards" size="xl" />
    </Box>
    <Text fontVariation="bold" textAlign="center">
      {title}
    </Text>
    {children}
  </Column>
);

/**
 * Offers no button, since there is nothing here for the customer to do.
 */
export const RewardsCarouselEmptyContent = () => (
  <RewardsCarouselMessage title={QVLocalisedString('generosity.promotionsHub.rewardsEmpty.title')}>
    <Text fontSize="subtitle" textAlign="center">
      {QVLocalisedString('generosity.promotionsHub.rewardsEmpty.subtitle')}
    </Text>
  </RewardsCarouselMessage>
);

/**
 * The log-in button has a label for screen readers apart from its visible text; the join button
 * passes none.
 */
export const RewardsCarouselLoggedOutContent = () => (
  <RewardsCarouselMessage title={QVLocalisedString('generosity.promotionsHub.rewardsLoggedOut.body')}>
    <Row width="100%" gap="siblingSpace">
      <LoginButton
        {...entryButton}
        text={QVLocalisedString('account.login')}
        accessibilityLabel={QVLocalisedString('accessibility.header.login')}
      />
      <JoinButton {...entryButton} text={QVLocalisedString('account.justJoin')} />
    </Row>
  </RewardsCarouselMessage>
);

/** They are still asked for, but the customer may not want to wait. */
export function RewardsCarouselFailedContent() {
  // The button just dispatches the wish for rewards. It doesn't wait for an answer: the message
  // goes away when the store's state makes `RewardsCarousel` choose other content.
  const dispatch = useStoreDispatch();
  return (
    <RewardsCarouselMessage title={QVLocalisedString('account.rewards.unavailable')}>
      <Button
        type="secondary"
        text={QVLocalisedString('emptyState.networkError.tryAgain')}
        onInteraction={() => dispatch(rewardsActions.rewardsWanted())}
      />
    </RewardsCarouselMessage>
  );
}
