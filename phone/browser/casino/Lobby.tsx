/*
 * Shows the casino's games as a grid and turns each press into an event for the app. The list
 * comes from the mock casino service, while balance, login and location block come from the state
 * of the lobby's view. The lobby opens no game itself: it sends the game's address and leaves the
 * launch to whoever receives the event.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CASINO_LOBBY_NATIVE_VIEW, CasinoViewEventType as Events } from '#/casino/bridge/bridgeNames';
import type { CasinoViewEvent } from '#/casino/bridge/bridgeTypes';
import type { BridgeContainerProps } from '#/casino/bridge/createNativeBridgeContainer';
import { getMockServiceAddress } from '#/config/environment/mockServer';
import { MockService } from '#/config/environment/mockService';
import { Balance, Button, Page, type Send, styles, useLocationRequests, useViewState } from './casinoPage.tsx';

/**
 * Describes just the fields that the grid reads. The one-element tuples let index 0 be read
 * without a check for undefined, so an item with an empty list would fail while rendering.
 */
interface LobbyGame {
  uid: string;
  data: { display_name: [{ text: string }]; flattened: [{ image: { small: { url: string } } }] };
}

/**
 * Starts with an empty list and loads once per mount, so the page is usable before the games
 * arrive.
 */
function useLobbyGames(): readonly LobbyGame[] {
  const [games, setGames] = useState<readonly LobbyGame[]>([]);
  useEffect(() => {
    const address = `${getMockServiceAddress(MockService.CASINO)}/api/aggregation-data?url=/c/livecasino`;
    // A body that is not JSON or lacks a step of the nested path throws inside the chain and ends
    // in the catch, just as a network failure does. The lobby then has no games but keeps its
    // other buttons.
    fetch(address)
      .then((answer) => answer.json())
      .then(({ pageConfig }) => setGames(pageConfig.content.data.zones[0].data.body[0].items))
      .catch(() => setGames([]));
  }, []);
  return games;
}

export function Lobby({ onDispatchToApp, style }: BridgeContainerProps<CasinoViewEvent>) {
  const state = useViewState(CASINO_LOBBY_NATIVE_VIEW);
  const send: Send = (nativeEvent) => onDispatchToApp({ nativeEvent });
  useLocationRequests(state, send);
  const games = useLobbyGames();
  const launcher = `${getMockServiceAddress(MockService.CASINO)}/launcher`;
  const play = (gameUrl: string) =>
    send({ type: Events.CASINO_ON_LAUNCH_GAME_WINDOW, payload: { payloadGame: { gameUrl } } });
  const openHelp = () => send({ type: Events.CASINO_ON_LOAD_EXTERNAL_URL, payload: { webViewUrl: '/casino/help' } });
  return (
    <View style={style}>
      <Page title="Casino lobby">
        <Balance {...state} onLogIn={() => send({ type: Events.CASINO_ON_LOGIN })} />
        {state.isBlocked && <Text style={styles.text}>Your location is being checked.</Text>}
        <View style={grid.games}>
          {games.map(({ uid, data }) => (
            <Pressable key={uid} role="button" style={grid.game} onPress={() => play(`${launcher}/${uid}`)}>
              <Image source={{ uri: data.flattened[0].image.small.url }} style={grid.picture} />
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

/**
 * Two games fit in a row: of 358 points of width, 47% is about 168, and twice that plus the gap of
 * 12 is about 349. A third wraps.
 */
const grid = StyleSheet.create({
  games: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  game: { width: '47%', gap: 4 },
  picture: { aspectRatio: 1, borderRadius: 8 },
});
