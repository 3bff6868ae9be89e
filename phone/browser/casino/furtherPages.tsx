/*
 * Provides two smaller casino pages, one for further content and one about a game. Both read their
 * view's state and send their own kinds of event, separate from those of the lobby and the game
 * pages. Neither follows links or starts games itself. The terms address is built when the module
 * loads, so its setting is required at import and not at the press.
 */
import { Text, View } from 'react-native';
import {
  CASINO_EXTRA_NATIVE_VIEW,
  CASINO_GAME_INFO_NATIVE_VIEW,
  CasinoExtraEventType,
  CasinoGameInfoEventType,
} from '#/casino/bridge/bridgeNames';
import type { CasinoExtraEvent, CasinoGameInfoEvent } from '#/casino/bridge/bridgeTypes';
import type { BridgeContainerProps } from '#/casino/bridge/createNativeBridgeContainer';
import { requiredSetting } from '#/config/settings/settings';
import { Button, Page, styles, useViewState } from './casinoPage.tsx';

/** Legal pages open outside the app. */
const termsPage = `https://casino.${requiredSetting('USA_DOMAIN')}/terms`;

export function Extra({ onDispatchToApp, style }: BridgeContainerProps<CasinoExtraEvent>) {
  // Without params or content the title ends in "everything". String() also makes other kinds of
  // value printable.
  const { params } = useViewState(CASINO_EXTRA_NATIVE_VIEW);
  const send = (nativeEvent: CasinoExtraEvent) => onDispatchToApp({ nativeEvent });
  // Carries both a path within the site, "/casino/more", and the full https address of the terms,
  // so the receiver has to handle either form.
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

export function GameInfo({ onDispatchToApp, style }: BridgeContainerProps<CasinoGameInfoEvent>) {
  const { game } = useViewState(CASINO_GAME_INFO_NATIVE_VIEW);
  const send = (nativeEvent: CasinoGameInfoEvent) => onDispatchToApp({ nativeEvent });
  // Passes on the game's identifier under the name prismicID. Play can be pressed before a game is
  // known; the event then carries an empty string.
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
