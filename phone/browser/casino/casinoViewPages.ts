import {
  CASINO_EXTRA_NATIVE_VIEW,
  CASINO_GAME_INFO_NATIVE_VIEW,
  CASINO_GAME_NATIVE_VIEW,
  CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW,
  CASINO_LOBBY_NATIVE_VIEW,
} from '#/casino/bridge/bridgeNames';
import { Extra, GameInfo } from './furtherPages.tsx';
import { createGame } from './Game.tsx';
import { Lobby } from './Lobby.tsx';

/** The casino's views as simple pages. They say all that the app can be asked, and show what they were told. */
export const casinoViewPages = {
  [CASINO_LOBBY_NATIVE_VIEW]: Lobby,
  [CASINO_GAME_NATIVE_VIEW]: createGame(CASINO_GAME_NATIVE_VIEW),
  [CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW]: createGame(CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW),
  [CASINO_EXTRA_NATIVE_VIEW]: Extra,
  [CASINO_GAME_INFO_NATIVE_VIEW]: GameInfo,
};
