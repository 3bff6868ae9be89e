import { RouteNames } from '#/config/routes/routeNames';
import type { KnownStates } from '#/config/staticConfig/siteDataTypes';
import type { RouteParams } from '#/navigation/router/routerTypes';
import type { AppDispatch } from '#/store/storeTypes';
import { myBetsOtherStateModalActions } from '../model/myBetsActions';

/** The page of the account site with a region's earlier bets. New Jersey's lies on the site itself. */
export function makeOlderBetsUrl(accountSite: string, region: string): string {
  const [scheme = '', host = ''] = accountSite.split('//');
  const baseHost = host.replace('account.', '').replace(/^[^.]{2}\./, '');
  const regionHost = region.toLowerCase() === 'nj' ? baseHost : `${region}.${baseHost}`;
  return `${scheme}//${regionHost}/bet-history-page`;
}

/** A region in which the customer has a wallet, with what the site says of it. */
export interface KnownWalletLocation {
  location: string;
  active?: boolean;
  display?: string;
  /** "1": its bets are on the account site. "2": the app can ask for them. */
  version?: string;
}

interface Surroundings {
  navigate(route: string, params: RouteParams): void;
  dispatch: AppDispatch;
  walletLocations: readonly KnownWalletLocation[];
  knownStates: KnownStates;
  /** The address of the account site. */
  accountSite: string;
}

export const getBetsModalTitle = (state: string, launchDate?: string): string =>
  launchDate
    ? QVLocalisedString('myBets.olderBetsModalTitle', { state, launchDate })
    : QVLocalisedString('myBets.otherStateModalTitle', { state });

const byName = (first: KnownWalletLocation, second: KnownWalletLocation) =>
  (first.display ?? '').toUpperCase().localeCompare((second.display ?? '').toUpperCase());

/** The regions whose bets aren't on screen. */
export const makeStateSelectionDropdownOptions = (walletLocations: readonly KnownWalletLocation[]) =>
  walletLocations
    .filter(({ active }) => !active)
    .toSorted(byName)
    .map(({ location }) => ({ id: location, title: location }));

/** Shows the bets of the chosen region, where they are. */
export const createOtherStateSelectionHandler =
  ({ navigate, dispatch, walletLocations, knownStates, accountSite }: Surroundings) =>
  (chosen: string) => {
    const wallet = walletLocations.find(({ location }) => location.toUpperCase() === chosen.toUpperCase());
    if (!wallet) return;
    const { location, version } = wallet;
    const code = location.toUpperCase();
    if (version === '1') {
      navigate(RouteNames.ACCOUNT_WEBVIEW, {
        uri: makeOlderBetsUrl(accountSite, location),
        shouldNotRedirect: true,
        withIGTWorkaround: true,
        title: getBetsModalTitle(location, knownStates[code]?.launchDate),
      });
    } else if (version === '2') {
      dispatch(myBetsOtherStateModalActions.setLocation(location));
      navigate(RouteNames.MY_BETS_STATE_MODAL, { selectedState: code });
    }
  };
