import type { RouteParams } from '#/navigation/router/routerTypes';
import type { CasinoExtraEventType, CasinoGameInfoEventType, CasinoViewEventType } from './bridgeNames';

/** What crosses between the app and a casino view, either way. */
export interface BridgeAction {
  type: string;
  payload?: object;
}

export type CasinoEnvironment = 'prod' | 'cert';

/** The session; what there is none of is absent. */
export interface SessionRecord {
  authToken?: string;
  loginToken?: string;
  userId?: string;
  sessionId?: string;
}

/** In milliseconds; 0 for a time that is not known. */
export interface SessionTimes {
  createdDate: number;
  serverTime: number;
}

export interface GeolocationData {
  ipAddress?: string;
  geoToken?: string;
}

export type LoginComplete = SessionRecord & SessionTimes & { geolocationData: GeolocationData };

/** In dollars; absent where the customer has no such wallet. */
export interface LobbyBalances {
  USER_SPORTSBOOK_DEPOSIT?: number;
  USER_CASINO_BONUS?: number;
  CASINO_PLAYABLE?: number;
  SHARED_WINNINGS?: number;
}

export interface WalletUpdate {
  walletBalances: LobbyBalances & { CASINO_FREE_BETS?: number };
  userDetails: { userId: string; username: string; hasDeposited: boolean; email: string };
}

/** Of a customer who is logged out, the session and its times are absent. */
interface Launch extends SessionRecord, Partial<SessionTimes> {
  sportsbookRegion: string;
  ipAddress?: string;
  environment: CasinoEnvironment;
}

export interface LobbyLaunch extends Launch {
  category?: unknown;
  page?: unknown;
  featureFlags: { displayCasinoXsellBottomBar: boolean; isDoubleYourBetActive: boolean; showPromoProgress: boolean };
  /** Of a developer's device. */
  debugCasinoEnvUrl?: string;
  amplitudeDeviceId?: string;
  amplitudeSessionId?: string;
  walletBalances?: LobbyBalances;
}

export type GameLaunchProps = Launch;

export interface GameLaunch extends Launch {
  /** The game's address. */
  uri?: string;
  isQuickLaunch: boolean;
  featureFlags: { isDoubleYourBetActive: boolean };
}

export interface ExtraLaunch extends Pick<Launch, 'sportsbookRegion' | 'environment'> {
  params: RouteParams;
  authToken?: string;
  loginToken?: string;
  userId?: string;
}

/** A page that a view wants to show outside itself. */
export interface ExternalUrlRequest {
  webViewUrl?: string;
  /** It takes the place of the screen that asks. */
  shouldReplaceRoute?: boolean;
}

/** A game that the lobby wants to start, by its address or by what the lobby knows of it. */
export interface GameRequest {
  quicklaunch?: string;
  payloadGame?: { gameUrl?: string; [detail: string]: unknown };
}

type Events = typeof CasinoViewEventType;
export type CasinoViewEvent =
  | { type: Events['CASINO_ON_LAUNCH_GAME_WINDOW']; payload: GameRequest }
  | { type: Events['CASINO_ON_LOAD_EXTERNAL_URL']; payload: ExternalUrlRequest }
  | { type: Events['CASINO_ON_OPEN_PROMOTIONS']; payload: { promoCode?: string; displayCasinoOnly?: boolean } }
  | {
      type: Events[
        | 'CASINO_ON_EXIT_FROM_NATIVE'
        | 'CASINO_ON_LOGIN'
        | 'CASINO_ON_TRIGGER_GEOLOCATION'
        | 'CASINO_ON_BALANCE_CHANGED'];
    };

type ExtraEvents = typeof CasinoExtraEventType;
export type CasinoExtraEvent =
  | { type: ExtraEvents['CASINO_EXTRA_ON_LOAD_EXTERNAL_URL']; payload: { webViewUrl?: string } }
  | { type: ExtraEvents['CASINO_EXTRA_ON_EXIT_FROM_NATIVE'] };

type GameInfoEvents = typeof CasinoGameInfoEventType;
export type CasinoGameInfoEvent =
  | { type: GameInfoEvents['CASINO_ON_EXIT'] }
  | { type: GameInfoEvents['CASINO_ON_OPEN_GAME_SELECT']; payload: { prismicID: string } };
