/*
 * Stands in for the casino's native views with plain React Native pages: a lobby, two kinds of
 * game, extra content and game information. Each page reads what the app told its view from the
 * shell's state and answers with typed events through onDispatchToApp. Pages don't navigate by
 * themselves: leaving, logging in and launching are requests to the app, whose answer shows up as
 * new state. Only the list of games and the outcome of a round are kept here.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  CASINO_EXTRA_NATIVE_VIEW,
  CASINO_GAME_INFO_NATIVE_VIEW,
  CASINO_GAME_NATIVE_VIEW,
  CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW,
  CASINO_LOBBY_NATIVE_VIEW,
  CasinoExtraEventType,
  CasinoGameInfoEventType,
  CasinoViewEventType as Events,
} from '#/casino/bridge/bridgeNames';
import type { CasinoExtraEvent, CasinoGameInfoEvent, CasinoViewEvent } from '#/casino/bridge/bridgeTypes';
import type { BridgeContainerProps } from '#/casino/bridge/createNativeBridgeContainer';
import { getMockServiceAddress } from '#/config/environment/mockServer';
import { MockService } from '#/config/environment/mockService';
import { requiredSetting } from '#/config/settings/settings';
import type { CasinoViews, CasinoViewState } from '../../modules/casinoViews.ts';
import { useValue } from '../useValue.ts';

/**
 * Writes 12.5 as $12.50.
 */
const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });
/** Legal pages open outside the app. */
const termsPage = `https://casino.${requiredSetting('USA_DOMAIN')}/terms`;

/** "harbor-blackjack" is "Harbor Blackjack". */
const nameOf = (address = '') =>
  decodeURIComponent(address.split('?')[0]?.split('/').at(-1) ?? '')
    .replaceAll('-', ' ')
    .replaceAll(/\b\w/g, (letter) => letter.toUpperCase());

/**
 * Gives a view's current state and draws the page again when it changes. The shell must exist
 * before any casino page renders; without it the render fails at once with a clear message.
 */
function useViewState(name: keyof CasinoViews): CasinoViewState {
  const shell = window.phone?.shell;
  if (!shell) throw new Error('The phone has not started');
  return useValue(shell.casinoViews[name]);
}

/**
 * A quiet button has only its outline; the others are filled, to mark the main step on a page.
 */
function Button({ label, isQuiet, onPress }: { label: string; isQuiet?: boolean; onPress(): void }) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.button, !isQuiet && styles.loud]}>
      <Text style={[styles.text, styles.strong]}>{label}</Text>
    </Pressable>
  );
}

function Page({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollView>
  );
}

/**
 * Without a token the log-in button takes the place of the balance. A wallet that hasn't arrived
 * yet shows as $0.00.
 */
function Balance({ walletBalances, authToken, onLogIn }: CasinoViewState & { onLogIn(): void }) {
  if (!authToken) return <Button isQuiet label="Log in" onPress={onLogIn} />;
  return <Text style={styles.text}>{`Balance ${dollars.format(walletBalances?.CASINO_PLAYABLE ?? 0)}`}</Text>;
}

type Send = (event: CasinoViewEvent) => void;

/** A casino asks for the next check itself when it hears that the location is no longer good. */
function useLocationRequests({ isBlocked, invalidation }: CasinoViewState, send: Send) {
  // The send function is new on each render. As an effect event it is called in its latest form
  // without being a dependency, which would make the effect ask after each render.
  const ask = useEffectEvent(() => send({ type: Events.CASINO_ON_TRIGGER_GEOLOCATION }));
  useEffect(() => {
    // Both are needed: a block alone doesn't ask, nor does an invalidation while play is allowed.
    // A changed invalidation during a block asks again.
    if (isBlocked && invalidation) ask();
  }, [isBlocked, invalidation]);
}

/**
 * The part of the service's answer that the lobby uses. The one-element tuples let the first name
 * and image be read without a check.
 */
interface LobbyGame {
  uid: string;
  data: { display_name: [{ text: string }]; flattened: [{ image: { small: { url: string } } }] };
}

/**
 * Loads the games once for each mounted lobby. The list is empty until the answer is there.
 */
function useLobbyGames(): readonly LobbyGame[] {
  const [games, setGames] = useState<readonly LobbyGame[]>([]);
  useEffect(() => {
    const address = `${getMockServiceAddress(MockService.CASINO)}/api/aggregation-data?url=/c/livecasino`;
    // The chain reads deep into the answer, so a different shape throws and ends in the catch just
    // like a failed request: the lobby then shows no games but still works.
    fetch(address)
      .then((answer) => answer.json())
      .then(({ pageConfig }) => setGames(pageConfig.content.data.zones[0].data.body[0].items))
      .catch(() => setGames([]));
  }, []);
  return games;
}

function Lobby({ onDispatchToApp, style }: BridgeContainerProps<CasinoViewEvent>) {
  const state = useViewState(CASINO_LOBBY_NATIVE_VIEW);
  // The app expects events as a native view sends them, wrapped in nativeEvent.
  const send: Send = (nativeEvent) => onDispatchToApp({ nativeEvent });
  useLocationRequests(state, send);
  const games = useLobbyGames();
  const launcher = `${getMockServiceAddress(MockService.CASINO)}/launcher`;
  // The lobby doesn't open the game. It sends the launcher's address with the uid at its end, so
  // "harbor-blackjack" gives an address ending in /launcher/harbor-blackjack.
  const play = (gameUrl: string) =>
    send({ type: Events.CASINO_ON_LAUNCH_GAME_WINDOW, payload: { payloadGame: { gameUrl } } });
  const openHelp = () => send({ type: Events.CASINO_ON_LOAD_EXTERNAL_URL, payload: { webViewUrl: '/casino/help' } });
  return (
    <View style={style}>
      <Page title="Casino lobby">
        <Balance {...state} onLogIn={() => send({ type: Events.CASINO_ON_LOGIN })} />
        {state.isBlocked && <Text style={styles.text}>Your location is being checked.</Text>}
        <View style={styles.games}>
          {games.map(({ uid, data }) => (
            <Pressable key={uid} role="button" style={styles.game} onPress={() => play(`${launcher}/${uid}`)}>
              <Image source={{ uri: data.flattened[0].image.small.url }} style={styles.picture} />
              <Text style={styles.text}>{data.display_name[0].text}</Text>
            </Pressable>
          ))}
        </View>
        <Button
          isQuiet
          label="Promotions"
          onPress={() => send({ type: Events.CASINO_ON_OPEN_PROMOTIONS, payload: { displayCasinoOnly: true } })}
        />
        <Button isQuiet label="Help" onPress={openHelp} />
        <Button isQuiet label="Back to Sportsbook" onPress={() => send({ type: Events.CASINO_ON_EXIT_FROM_NATIVE })} />
      </Page>
    </View>
  );
}

/** A dollar a round, paid from and into the customer's own wallet. */
function Table({ authToken, onPlayed }: { authToken: string | undefined; onPlayed(): void }) {
  // One line of text serves as invitation, result and error message.
  const [outcome, setOutcome] = useState('A dollar a round');
  async function play() {
    // Wins come in 45 of 100 rounds on average. At a dollar each way that is 0.45 - 0.55, a loss
    // of ten cents a round in the long run.
    const hasWon = Math.random() < 0.45;
    try {
      // The wallet is changed before the result is told. If that throws, the customer sees the
      // error's message instead, and onPlayed isn't called.
      await window.phone?.shell.playCasinoRound(authToken, hasWon ? 1 : -1);
      setOutcome(hasWon ? 'You win $1.00' : 'The house wins');
      // Tells the app that the balance has changed; the new amount comes back through the view's
      // state.
      onPlayed();
    } catch (error) {
      setOutcome(error instanceof Error ? error.message : 'Try again');
    }
  }
  return (
    <>
      <Text aria-live="polite" style={styles.outcome}>
        {outcome}
      </Text>
      <Button label="Play a round" onPress={() => void play()} />
    </>
  );
}

/**
 * Makes a game page bound to one view's state. It must be called outside rendering, as it is
 * below: a component made anew on each render would be mounted anew too, and the table would lose
 * its outcome.
 */
const createGame = (viewName: typeof CASINO_GAME_NATIVE_VIEW | typeof CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW) =>
  function Game({ onDispatchToApp, style }: BridgeContainerProps<CasinoViewEvent>) {
    const state = useViewState(viewName);
    const send: Send = (nativeEvent) => onDispatchToApp({ nativeEvent });
    useLocationRequests(state, send);
    const leave = () => send({ type: Events.CASINO_ON_EXIT_FROM_NATIVE });
    const openRules = () =>
      send({ type: Events.CASINO_ON_LOAD_EXTERNAL_URL, payload: { webViewUrl: '/casino/rules' } });
    // Used as the title until the game is launched; from then on the title is made from the launch
    // address.
    const notice = state.authToken ? 'The game is about to start' : 'Log in to play';
    // The table needs a launched game, a token and no block. When a block begins the table is
    // unmounted, so after it ends the outcome line starts over. Meanwhile the location button is
    // the loud one, since it leads back to play.
    return (
      <View style={style}>
        <Page title={state.isLaunched ? nameOf(state.uri) : notice}>
          <Balance {...state} onLogIn={() => send({ type: Events.CASINO_ON_LOGIN })} />
          {state.isBlocked && <Text style={styles.outcome}>Play goes on once your location is known.</Text>}
          {state.isLaunched && state.authToken && !state.isBlocked && (
            <Table authToken={state.authToken} onPlayed={() => send({ type: Events.CASINO_ON_BALANCE_CHANGED })} />
          )}
          <Button
            isQuiet={!state.isBlocked}
            label="Check my location"
            onPress={() => send({ type: Events.CASINO_ON_TRIGGER_GEOLOCATION })}
          />
          <Button isQuiet label="Rules" onPress={openRules} />
          <Button isQuiet label="Leave the game" onPress={leave} />
        </Page>
      </View>
    );
  };

/**
 * Shows which content the app asked for, so that the parameters it passed can be seen on the page.
 */
function Extra({ onDispatchToApp, style }: BridgeContainerProps<CasinoExtraEvent>) {
  const { params } = useViewState(CASINO_EXTRA_NATIVE_VIEW);
  const send = (nativeEvent: CasinoExtraEvent) => onDispatchToApp({ nativeEvent });
  // Takes both a path within the casino and a full address, such as that of the terms; the app
  // decides how to open them.
  const openPage = (webViewUrl: string) =>
    send({ type: CasinoExtraEventType.CASINO_EXTRA_ON_LOAD_EXTERNAL_URL, payload: { webViewUrl } });
  return (
    <View style={style}>
      <Page title={`More of the casino: ${String(params?.content ?? 'everything')}`}>
        <Button isQuiet label="Read on" onPress={() => openPage('/casino/more')} />
        <Button isQuiet label="Terms" onPress={() => openPage(termsPage)} />
        <Button
          isQuiet
          label="Close"
          onPress={() => send({ type: CasinoExtraEventType.CASINO_EXTRA_ON_EXIT_FROM_NATIVE })}
        />
      </Page>
    </View>
  );
}

/**
 * Shows the game the app handed over, with a general title until there is one. Play sends the
 * game's identifier back, and the app does the launching.
 */
function GameInfo({ onDispatchToApp, style }: BridgeContainerProps<CasinoGameInfoEvent>) {
  const { game } = useViewState(CASINO_GAME_INFO_NATIVE_VIEW);
  const send = (nativeEvent: CasinoGameInfoEvent) => onDispatchToApp({ nativeEvent });
  const play = () =>
    send({
      type: CasinoGameInfoEventType.CASINO_ON_OPEN_GAME_SELECT,
      payload: { prismicID: game?.gameIdentifier ?? '' },
    });
  return (
    <View style={style}>
      <Page title={game?.name ?? 'About the game'}>
        <Text style={styles.text}>For one player. A round takes a few seconds.</Text>
        <Button label="Play" onPress={play} />
        <Button isQuiet label="Close" onPress={() => send({ type: CasinoGameInfoEventType.CASINO_ON_EXIT })} />
      </Page>
    </View>
  );
}

/** The casino's views as simple pages. They say all that the app can be asked, and show what they were told. */
export const casinoViewPages = {
  [CASINO_LOBBY_NATIVE_VIEW]: Lobby,
  [CASINO_GAME_NATIVE_VIEW]: createGame(CASINO_GAME_NATIVE_VIEW),
  [CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW]: createGame(CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW),
  [CASINO_EXTRA_NATIVE_VIEW]: Extra,
  [CASINO_GAME_INFO_NATIVE_VIEW]: GameInfo,
};

/**
 * Two games fit in a row: on a window 360 wide the padding leaves 328, two tiles of 47% take about
 * 308, and the gap of 12 makes 320. A third goes to the next row. A button's radius is half its
 * least height, which gives it round ends.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#1B1030' },
  content: { flexGrow: 1, padding: 16, gap: 16 },
  title: { color: '#FFFFFF', fontSize: 24, lineHeight: 30, fontWeight: '700' },
  text: { color: '#E9E2F7', fontSize: 16, lineHeight: 22 },
  strong: { fontWeight: '700', textAlign: 'center' },
  outcome: { color: '#F2C14E', fontSize: 20, lineHeight: 28, textAlign: 'center', marginVertical: 32 },
  button: {
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: '#8D74C9',
    justifyContent: 'center',
  },
  loud: { backgroundColor: '#6B3FD4', borderColor: '#6B3FD4' },
  games: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  game: { width: '47%', gap: 4 },
  picture: { aspectRatio: 1, borderRadius: 8 },
});
