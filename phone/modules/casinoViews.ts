import { BehaviorSubject } from 'rxjs';
import {
  CASINO_EXTRA_NATIVE_VIEW,
  CASINO_GAME_INFO_NATIVE_VIEW,
  CASINO_GAME_NATIVE_VIEW,
  CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW,
  CASINO_LOBBY_NATIVE_VIEW,
  CasinoBridgeActionType as Told,
} from '#/casino/bridge/bridgeNames';
import type { BridgeAction, GameLaunch, LobbyLaunch, WalletUpdate } from '#/casino/bridge/bridgeTypes';
import type { RouteParams } from '#/navigation/router/routerTypes';
import type { NativeModuleTable } from './shellContext.ts';

/** What a casino view goes by: the latest of each thing that the app has told it. */
export interface CasinoViewState extends Partial<Omit<GameLaunch, 'featureFlags'>>, Partial<WalletUpdate> {
  geolocationData?: { geoToken?: string };
  /** Why the location was no longer good. */
  invalidation?: unknown;
  routeParams?: RouteParams;
  params?: RouteParams;
  category?: LobbyLaunch['category'];
  game?: { name?: string; gameIdentifier?: string };
  isLaunched?: boolean;
  isPaused?: boolean;
  /** The customer may not play before their location is known again. */
  isBlocked?: boolean;
}

const launches: readonly string[] = [
  Told.CASINO_LAUNCH_CASINO_IN_REGION,
  Told.CASINO_GAME_ON_LAUNCH,
  Told.CASINO_EXTRA_ON_LAUNCH,
  Told.CASINO_OPEN_GAME_INFO_VIEW,
];
const exits: readonly string[] = [Told.CASINO_CASINO_EXIT, Told.CASINO_GAME_ON_EXIT, Told.CASINO_EXTRA_ON_EXIT];
/** Who has logged out has none of these any more, and what is absent is left out on the way here. */
const noSession: CasinoViewState = {
  authToken: undefined,
  loginToken: undefined,
  userId: undefined,
  sessionId: undefined,
};
const changes: Partial<Record<string, CasinoViewState>> = {
  [Told.CASINO_GAME_ON_TOKENS_REFRESH]: noSession,
  [Told.CASINO_AUTH_DETAILS_UPDATED]: noSession,
  [Told.CASINO_GAME_ON_PAUSE]: { isPaused: true },
  [Told.CASINO_GAME_ON_RESUME]: { isPaused: false },
  [Told.CASINO_SHOW_GEOCOMPLY_MODAL]: { isBlocked: true },
  [Told.CASINO_ON_INVALIDATE_GEOLOCATION]: { isBlocked: true },
  [Told.CASINO_HIDE_GEOCOMPLY_MODAL]: { isBlocked: false },
};

export function tellCasinoView(state: CasinoViewState, { type, payload }: BridgeAction): CasinoViewState {
  if (exits.includes(type)) return {};
  return { ...state, ...changes[type], ...payload, ...(launches.includes(type) && { isLaunched: true }) };
}

export class CasinoView extends BehaviorSubject<CasinoViewState> {
  /** All that the app has ever told the view. */
  readonly told: BridgeAction[] = [];

  readonly nativeModule = {
    dispatchToNative: async (action: BridgeAction) => {
      // As on its way over the bridge, where what is absent leaves no trace.
      const received = JSON.parse(JSON.stringify(action)) as BridgeAction;
      this.told.push(received);
      this.next(tellCasinoView(this.value, received));
    },
  };
}

/** The casino's own views, by the name that each has in the app. */
export const createCasinoViews = () => ({
  [CASINO_LOBBY_NATIVE_VIEW]: new CasinoView({}),
  [CASINO_GAME_NATIVE_VIEW]: new CasinoView({}),
  [CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW]: new CasinoView({}),
  [CASINO_EXTRA_NATIVE_VIEW]: new CasinoView({}),
  [CASINO_GAME_INFO_NATIVE_VIEW]: new CasinoView({}),
});
export type CasinoViews = ReturnType<typeof createCasinoViews>;

export const createCasinoModules = (views: CasinoViews): NativeModuleTable => ({
  ...Object.fromEntries(Object.entries(views).map(([name, { nativeModule }]) => [name, nativeModule])),
  CasinoGameUM: { initialize: () => undefined },
});
