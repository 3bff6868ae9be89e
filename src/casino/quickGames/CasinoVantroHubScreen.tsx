/*
 * Lays the quick games over the page below, as a column of buttons above a dark backdrop.
 * `useHubGames` supplies the list, `useUnseenGames` tells which of them get a dot, and `play` logs
 * the choice and opens the game. The backdrop and a log-out lead home, while the back action
 * closes just this screen; all three log the closing before they move. The games are noted as seen
 * when the screen unmounts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { useBackOfScreen } from '#/design-system/layers/useLayer';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BodyText, Box, Image, Touchable } from '#/design-system/talvora';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import type { HubGame } from './getCasinoVantro';
import { NotificationDot } from './NotificationDot';
import { useUnseenGames } from './seenGames';
import { useHubGames } from './useHubGames';

const ICON_SIZE = 60;
const MARGIN = 8;
const LABEL_GAP = 20;

interface HubItemProps {
  game: HubGame;
  isNew: boolean;
  onPress(): void;
}

function HubItem({ game: { label, icon }, isNew, onPress }: HubItemProps) {
  // The label may use three quarters of the window less the icon, the gap and 12 more, but at
  // least 120. A width of 400 gives 300 - 60 - 20 - 12 = 208; a width of 280 would give 118 and so
  // gets 120.
  const { width } = useWindowDimensions();
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      justifyContent="flex-end"
      gap={LABEL_GAP}
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('casinoGames.hub.gameTitle', { name: label })}
      onPress={onPress}
    >
      <Box
        maxWidth={Math.max(120, width * 0.75 - ICON_SIZE - LABEL_GAP - 12)}
        px="space2"
        py="space1"
        borderRadius="borderRadius030"
        style={styles.label}
      >
        <BodyText size="lg" strong color="coreWhite" textAlign="right" numberOfLines={2}>
          {label}
        </BodyText>
      </Box>
      <Box>
        <Box
          width={ICON_SIZE}
          height={ICON_SIZE}
          borderRadius="borderRadiusCircle"
          overflow="hidden"
          alignItems="center"
          justifyContent="center"
          bg="coreBlack"
        >
          {/* Seen where there is no picture, or none that can be had. */}
          <Icon name="casino" size={32} fill="copyDarkBackground" />
          {icon && <Image src={icon} resizeMode="cover" style={StyleSheet.absoluteFill} />}
        </Box>
        {isNew && <NotificationDot name={label} style={{ top: 2, right: -2 }} />}
      </Box>
    </Touchable>
  );
}

/** The casino's quick games, over the page that the customer came from. */
export default function CasinoVantroHubScreen() {
  // The default applies only when the param is missing; a `bottom` of 0 is kept.
  const { bottom = 76 } = useScreenRouteParams<{ bottom?: number }>();
  const { analytics, router } = useDependencies();
  const routeKey = useScreenRouteKey();
  const { navigate } = useNavigation();
  const { games, hasNone } = useHubGames();
  const { unseen, clearNotifications } = useUnseenGames(games);
  // Games pressed during this visit. Their dots go at once, while `unseen` is left to be cleared
  // on closing.
  const [pressed, setPressed] = useState<readonly string[]>([]);
  const { close, noGames } = QVLocalisedString('casinoGames.hub');

  // Before the page changes, of which every event tells.
  const logClosed = () => analytics.log(EventNames.CASINO_VANTRO_CLOSED, { module: ModuleNames.CASINO_VANTRO });
  function leave() {
    logClosed();
    navigate(RouteNames.HOME);
  }
  // Unlike `leave`, this closes the screen by its own key and doesn't navigate to the home page.
  useBackOfScreen(() => {
    logClosed();
    router.closeScreen(routeKey);
  });
  // The cleanup below is created on the first render, when the games may still be loading. As an
  // effect event it calls the newest `clearNotifications` and not that first one.
  const noteSeen = useEffectEvent(clearNotifications);
  useEffect(() => () => noteSeen(), []);

  const isCustomer = useStateSelector(isLoggedIn);
  const leaveAtLogout = useEffectEvent(leave);
  // Runs on mount too, so a hub opened without a customer leaves at once.
  useEffect(() => {
    if (!isCustomer) leaveAtLogout();
  }, [isCustomer]);

  function play({ id, label, launcherUrl, shouldBeLockedInPortrait }: HubGame) {
    analytics.log(EventNames.CASINO_VANTRO_GAME_SELECTED, {
      module: ModuleNames.CASINO_VANTRO,
      gameName: label,
      gameId: id,
      isJackpot: false,
    });
    // Logged first and opened second, for the same reason as the closing: the event should still
    // belong to this page.
    navigate(RouteNames.CASINO_PARTIAL_MODAL, { quicklaunch: launcherUrl, shouldBeLockedInPortrait });
    // The updater form keeps earlier presses even if two fall into one render. A game pressed
    // twice is listed twice, which doesn't matter, as the list is only searched.
    setPressed((ids) => [...ids, id]);
  }

  // The backdrop is drawn first, so the games lie above it, and `box-none` lets a touch between
  // them through to it. An empty list means loading until `hasNone` is true; then the message
  // takes the place of the progress dots.
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable role="button" aria-label={close} style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={leave} />
      <Box
        position="absolute"
        right={MARGIN}
        bottom={bottom}
        gap={MARGIN}
        alignItems="flex-end"
        pointerEvents="box-none"
      >
        {games.length === 0 && !hasNone && <ProgressView dotColor={core.coreWhite} />}
        {hasNone && (
          <Box px="space2" py="space1" borderRadius="borderRadius030" style={styles.label}>
            <BodyText strong color="coreWhite" textAlign="right">
              {noGames}
            </BodyText>
          </Box>
        )}
        {games.map((game) => (
          <HubItem
            key={game.id}
            game={game}
            isNew={unseen.includes(game.id) && !pressed.includes(game.id)}
            onPress={() => play(game)}
          />
        ))}
      </Box>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  // The page still shines through the backdrop, with texts of its own.
  label: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
