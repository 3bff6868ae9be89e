/*
 * Makes the page of a single casino game for either of two native view names. The page reads the
 * state that the phone's shell keeps for that view and answers by sending events through
 * onDispatchToApp. A round takes another path: Table settles it with the shell on window.phone,
 * and once that has succeeded the page sends the event for a changed balance.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import {
  type CASINO_GAME_NATIVE_VIEW,
  type CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW,
  CasinoViewEventType as Events,
} from '#/casino/bridge/bridgeNames';
import type { CasinoViewEvent } from '#/casino/bridge/bridgeTypes';
import type { BridgeContainerProps } from '#/casino/bridge/createNativeBridgeContainer';
import { Balance, Button, Page, type Send, styles, useLocationRequests, useViewState } from './casinoPage.tsx';

/** "harbor-blackjack" is "Harbor Blackjack". */
const nameOf = (address = '') =>
  decodeURIComponent(address.split('?')[0]?.split('/').at(-1) ?? '')
    .replaceAll('-', ' ')
    .replaceAll(/\b\w/g, (letter) => letter.toUpperCase());

/** A dollar a round, paid from and into the customer's own wallet. */
function Table({ authToken, onPlayed }: { authToken: string | undefined; onPlayed(): void }) {
  const [outcome, setOutcome] = useState('A dollar a round');
  async function play() {
    // The result is drawn first because stake and payout go to the wallet in one call. A win
    // stakes 1 and pays back 2, which leaves the $1.00 of the message; a loss stakes 1 and pays
    // back 0. At 0.45 a dollar returns 0.90 on average.
    const hasWon = Math.random() < 0.45;
    try {
      // A rejected call jumps to the catch, so neither the outcome nor onPlayed follows a round
      // that could not be settled.
      await window.phone?.shell.playCasinoRound(authToken, 1, hasWon ? 2 : 0);
      setOutcome(hasWon ? 'You win $1.00' : 'The house wins');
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
 * Call this once per view at module level. Each call makes a new component type, so a call during
 * rendering would remount the page and lose Table's outcome.
 */
export const createGame = (viewName: typeof CASINO_GAME_NATIVE_VIEW | typeof CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW) =>
  function Game({ onDispatchToApp, style }: BridgeContainerProps<CasinoViewEvent>) {
    const state = useViewState(viewName);
    const send: Send = (nativeEvent) => onDispatchToApp({ nativeEvent });
    useLocationRequests(state, send);
    const leave = () => send({ type: Events.CASINO_ON_EXIT_FROM_NATIVE });
    const openRules = () =>
      send({ type: Events.CASINO_ON_LOAD_EXTERNAL_URL, payload: { webViewUrl: '/casino/rules' } });
    const notice = state.authToken ? 'The game is about to start' : 'Log in to play';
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
