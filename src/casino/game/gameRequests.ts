import { RouteNames } from '#/config/routes/routeNames';
import type { GameRequest } from '../bridge/bridgeTypes';

/** What the page of a game is opened with. */
export function generateGameData(request: GameRequest | undefined) {
  if (!request) return undefined;
  const { quicklaunch, payloadGame } = request;
  return quicklaunch ? { quicklaunch } : { ...payloadGame };
}

const themeNames: Readonly<Partial<Record<string, string>>> = {
  CT: 'ashkaro',
  MR: 'ashkaro',
  [RouteNames.CASINO_PARTIAL_MODAL]: 'blackjackvantro',
};

/** The look in which the casino opens: that of the region, else that of the page. */
export const getThemeName = (routeName: string, region: string) =>
  themeNames[region] ?? themeNames[routeName] ?? 'quorvel';
