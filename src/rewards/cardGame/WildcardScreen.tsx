import { type ReactNode, useEffect } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { WildcardErrorMessage } from './GameDetails';
import { useWildcardGame } from './useWildcardGame';
import { WildcardContent } from './WildcardContent';

/** With the reward, when there is most to show: the cards keep their place. */
const PANEL_HEIGHT = 396;

const Panel = ({ onClose, children }: { onClose(): void; children: ReactNode }) => (
  <Animated.View entering={FadeIn}>
    <Column backgroundColor="content" borderRadius={12} overflow="hidden">
      <ModalHeader
        title={QVLocalisedString('generosity.games.wildcard.header.title')}
        closeButtonAction={onClose}
        alignHeader="center"
      />
      <Column padding="screenEdge" gap="base" alignChildren="center" minHeight={PANEL_HEIGHT}>
        {children}
      </Column>
    </Column>
  </Animated.View>
);

/** A reward lies under each card: the customer turns one. The app stays in sight behind the game. */
export default function WildcardScreen() {
  const { analytics } = useDependencies();
  const { navigate, goBackWithinSite } = useNavigation();
  const isOffered = useFeatureFlag(Flag.FEZZA_STIMULUS) === true;
  const canPlay = useStateSelector(isLoggedIn) && isOffered;
  useWhenOpened('wildcard', () =>
    analytics.log(EventNames.WILD_CARD_MODAL_OPENED, { module: ModuleNames.WILDCARD_MODAL }),
  );
  useEffect(() => {
    if (!canPlay) navigate(RouteNames.HOME, {});
  }, [canPlay, navigate]);
  const { game, hasLoadFailed, ...play } = useWildcardGame();
  return (
    <QVScreenBase backgroundColor="textHighlightOverlay">
      <QVScreenBaseBody>
        <Column fill contentPosition="center" paddingX="screenEdge">
          {(game || hasLoadFailed) && (
            <Panel onClose={goBackWithinSite}>
              {game ? (
                <WildcardContent game={game} {...play} onClose={goBackWithinSite} />
              ) : (
                <WildcardErrorMessage onClose={goBackWithinSite} />
              )}
            </Panel>
          )}
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
