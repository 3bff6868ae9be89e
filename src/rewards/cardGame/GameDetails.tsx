import Animated, { FadeIn, FadeInDown, FadeOut, FadeOutDown } from 'react-native-reanimated';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { AnimationStatus } from './gameStatus';
import type { PickProblem } from './useWildcardGame';
import { type GivenReward, getRewardName } from './RevealedCardSide';

const Title = ({ children }: { children: string }) => (
  <Text fontSize="subheading" fontVariation="bold" color="heading" textAlign="center" accessibilityLiveRegion="polite">
    {children}
  </Text>
);

const texts = 'generosity.games.wildcard.gameDetails';

/** In milliseconds. */
const BASE_ANIMATION_DURATION = 300;

interface GameDetailsProps {
  status: AnimationStatus;
  reward: GivenReward | undefined;
  onClose(): void;
}

/** What the customer can do now, or has won. */
export function GameDetails({ status, reward, onClose }: GameDetailsProps) {
  const { analytics } = useDependencies();
  function finish() {
    analytics.log(EventNames.WILD_CARD_MODAL_CTA_CLICKED, { module: ModuleNames.WILDCARD_MODAL });
    onClose();
  }
  if (status === AnimationStatus.Idle) {
    return (
      <Animated.View key={status} entering={FadeIn} exiting={FadeOut}>
        <Column gap="smaller">
          <Title>{QVLocalisedString(`${texts}.cardSelect.title`)}</Title>
          <Text textAlign="center">{QVLocalisedString(`${texts}.cardSelect.description`)}</Text>
        </Column>
      </Animated.View>
    );
  }
  if (status === AnimationStatus.AnimatingPart1Complete) {
    return (
      <Animated.View key={status} entering={FadeInDown} exiting={FadeOutDown.delay(BASE_ANIMATION_DURATION)}>
        <Column gap="base" alignChildren="center">
          <Title>{QVLocalisedString(`${texts}.cardLoading.title`)}</Title>
          <ProgressView />
        </Column>
      </Animated.View>
    );
  }
  if (status !== AnimationStatus.AnimationComplete || !reward) return null;
  return (
    <Column gap="base" width="100%">
      <Title>{QVLocalisedString(`${texts}.cardRevealed.title`, { reward: getRewardName(reward) })}</Title>
      <Text textAlign="center">{QVLocalisedString('generosity.chooseYourReward.confirmedBody')}</Text>
      <Button fill type="primary" text={QVLocalisedString('modal.doneButton.title')} onInteraction={finish} />
    </Column>
  );
}

const descriptions = {
  notLoaded: `${texts}.error.description`,
  failed: `${texts}.error.pickFailed`,
  unanswered: 'undertakings.unknown.message',
} as const;

interface ErrorMessageProps {
  /** Without one, the game itself isn't there. */
  problem?: PickProblem;
  onClose(): void;
}

export const WildcardErrorMessage = ({ problem, onClose }: ErrorMessageProps) => (
  <Animated.View
    entering={FadeInDown.delay(BASE_ANIMATION_DURATION).duration(BASE_ANIMATION_DURATION)}
    style={{ width: '100%', marginVertical: 'auto' }}
  >
    <Column gap="base" alignChildren="center">
      <Icon name="warning" width={48} height={48} />
      <Title>
        {QVLocalisedString(problem === 'unanswered' ? 'undertakings.unknown.card' : `${texts}.error.title`)}
      </Title>
      <Text textAlign="center">{QVLocalisedString(descriptions[problem ?? 'notLoaded'])}</Text>
      <Button
        {...fullWidthButton}
        type="secondary"
        text={QVLocalisedString(`${texts}.error.ctaCloseGame`)}
        onInteraction={onClose}
      />
    </Column>
  </Animated.View>
);
