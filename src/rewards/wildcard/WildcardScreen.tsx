import { useEffect } from 'react';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { WildcardErrorMessage } from './GameDetails';
import { useWildcardGame } from './useWildcardGame';
import { WildcardContent } from './WildcardContent';

function Game({ onClose }: { onClose(): void }) {
  const { analytics } = useDependencies();
  const { game, isLoading, ...play } = useWildcardGame();
  useWhenOpened('wildcard', () =>
    analytics.log(EventNames.WILD_CARD_MODAL_OPENED, { module: ModuleNames.WILDCARD_MODAL }),
  );
  if (game) return <WildcardContent game={game} {...play} onClose={onClose} />;
  return isLoading ? <ProgressView /> : <WildcardErrorMessage onClose={onClose} />;
}

/** A reward lies under each card: the customer turns one. The app stays in sight behind the game. */
export default function WildcardScreen() {
  const { navigate, goBackWithinSite } = useNavigation();
  const isOffered = useFeatureFlag(Flag.FEZZA_STIMULUS) === true;
  const canPlay = useStateSelector(isLoggedIn) && isOffered;
  useEffect(() => {
    if (!canPlay) navigate(RouteNames.HOME, {});
  }, [canPlay, navigate]);
  return (
    <QVScreenBase backgroundColor="textHighlightOverlay" hideGeoComply>
      <QVScreenBaseBody>
        <Column fill contentPosition="center" paddingX="screenEdge">
          <Column backgroundColor="content" borderRadius={12} overflow="hidden">
            <ModalHeader
              title={QVLocalisedString('generosity.games.wildcard.header.title')}
              closeButtonAction={goBackWithinSite}
              alignHeader="center"
            />
            <Column padding="screenEdge" gap="base" alignChildren="center" minHeight={340}>
              {canPlay && <Game onClose={goBackWithinSite} />}
            </Column>
          </Column>
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
