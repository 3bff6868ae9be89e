import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { AnimationStatus } from './gameStatus';
import { type GivenReward, getRewardName } from './RevealedCardSide';

const Title = ({ children }: { children: string }) => (
  <Text fontSize="subheading" fontVariation="bold" color="heading" textAlign="center" accessibilityLiveRegion="polite">
    {children}
  </Text>
);

const texts = 'generosity.games.wildcard.gameDetails';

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
      <Column gap="smaller">
        <Title>{QVLocalisedString(`${texts}.cardSelect.title`)}</Title>
        <Text textAlign="center">{QVLocalisedString(`${texts}.cardSelect.description`)}</Text>
      </Column>
    );
  }
  if (status === AnimationStatus.AnimatingPart1Complete) {
    return (
      <Column gap="base" alignChildren="center">
        <Title>{QVLocalisedString(`${texts}.cardLoading.title`)}</Title>
        <ProgressView />
      </Column>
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

export const WildcardErrorMessage = ({ onClose }: { onClose(): void }) => (
  <Column gap="base" width="100%" alignChildren="center">
    <Icon name="warning" width={48} height={48} />
    <Title>{QVLocalisedString(`${texts}.error.title`)}</Title>
    <Text textAlign="center">{QVLocalisedString(`${texts}.error.description`)}</Text>
    <Button fill type="secondary" text={QVLocalisedString(`${texts}.error.ctaCloseGame`)} onInteraction={onClose} />
  </Column>
);
