/*
 * Decides whether the floating button belongs on the page and draws it with one or two halves. The
 * exported component checks the conditions and mounts the widget when they hold, so the games
 * aren't asked for through it before that. The widget takes the games from the shared query,
 * compares them with the ones already seen, and uses the first for the starting half. A press is
 * logged and then leads either straight to that game's launcher or to the hub, which is told how
 * far from the bottom to stand.
 */
import { useRef } from 'react';
import { type View, useWindowDimensions } from 'react-native';
import { EventNames, ModuleNames } from '#/analytics';
import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { getIsSupportChatOpen } from '#/account/model/supportSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BaseLinearGradient } from '#/design-system/sportsbook/layout/BaseLinearGradient';
import { Box } from '#/design-system/talvora';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import type { HubGame } from './getCasinoVantro';
import { BUTTON_SIZE, HubArrow, HubButton, HubButtonSlot } from './HubButton';
import { NotificationDot } from './NotificationDot';
import { useUnseenGames } from './seenGames';
import { useHubGames } from './useHubGames';
import { useVantroHubContext } from './useVantroHubContext';

const MARGIN = 8;
const COLORS = ['#0154C3', '#131B63'];
const DISABLED_COLORS = ['#A6A6A6', '#909090'];

/** Starts the first of the casino's quick games, or shows them all. */
function VantroHubWidget() {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const { height: windowHeight } = useWindowDimensions();
  const isLocated = useStateSelector(selectIsSportsbookLocationVerified);
  const isChatOpen = useStateSelector(getIsSupportChatOpen);
  const widget = useRef<View>(null);
  const { games } = useHubGames();
  const { unseen } = useUnseenGames(games);
  // Both halves are blocked together, and the colours turn grey with them, while the sportsbook
  // location isn't verified or the support chat is open.
  const isDisabled = !isLocated || isChatOpen;
  // Undefined while the games are loading, have failed or are none. Then the slot stays closed,
  // the dividing line is left out and the arrow fills the button, which still opens the hub.
  const [firstGame] = games;
  const { play, open } = QVLocalisedString('casinoGames.hub');

  function quickLaunch({ id, label, launcherUrl }: HubGame) {
    analytics.log(EventNames.CASINO_VANTRO_GAME_SELECTED, {
      module: ModuleNames.QL_VANTRO_GAME,
      gameName: label,
      gameId: id,
      isJackpot: false,
    });
    navigate(RouteNames.CASINO_PARTIAL_MODAL, { quicklaunch: launcherUrl });
  }
  // The position is measured at the press, as it may have changed since the last drawing. In a
  // window 800 high with the button's top at 700, the hub gets 800 - 700 + 8 = 108 as its distance
  // from the bottom.
  function openHub() {
    analytics.log(EventNames.CASINO_VANTRO_OPENED, {
      module: ModuleNames.CASINO_VANTRO,
      ...(unseen.length > 0 && { tag: 'notification' }),
    });
    // The games stand above the button, wherever that is on the phone.
    widget.current?.measureInWindow((_x, top) =>
      navigate(RouteNames.CASINO_VANTRO_HUB, { bottom: windowHeight - top + MARGIN }),
    );
  }

  // Android may flatten a view that just does layout; `collapsable={false}` keeps a native view
  // there for `measureInWindow` to measure.
  return (
    <Box ref={widget} position="absolute" bottom={MARGIN} right={MARGIN} zIndex={1} collapsable={false}>
      <BaseLinearGradient
        colors={isDisabled ? DISABLED_COLORS : COLORS}
        style={{ flexDirection: 'row', alignItems: 'center', borderRadius: 25, overflow: 'hidden' }}
      >
        <HubButtonSlot isOpen={firstGame !== undefined}>
          {firstGame && (
            <HubButton
              action={play.replace('{game}', firstGame.label)}
              isDisabled={isDisabled}
              onPress={() => quickLaunch(firstGame)}
            >
              <Icon name="blackJackCards" size={24} fill="copyDarkBackground" />
            </HubButton>
          )}
        </HubButtonSlot>
        {firstGame && <Box width={1} height={BUTTON_SIZE} bg="coreWhite" opacity={0.25} />}
        <HubButton action={open} isDisabled={isDisabled} onPress={openHub}>
          <HubArrow isAlone={!firstGame} />
        </HubButton>
      </BaseLinearGradient>
      {unseen.length > 0 && (
        <NotificationDot name={String(unseen.length)} count={unseen.length} style={{ top: -5, right: 0 }} />
      )}
    </Box>
  );
}

/** The way to the casino's quick games, over a page of the sportsbook: for customers who may play and want to see it. */
export function VantroHubFloatingButton() {
  const experiment = useFeatureFlag(Multivariant.DRUMO_VANTRO_HUB_FLOATING_BUTTON);
  const hasCasino = useStateSelector(hasCasinoCrossSell);
  const isCustomer = useStateSelector(isLoggedIn);
  const { showButton } = useVantroHubContext();
  // An experiment with an empty value counts as off, just like one that is missing.
  const isOffered = isNative && hasCasino && Boolean(experiment && experiment.value);
  return isOffered && isCustomer && showButton && <VantroHubWidget />;
}
