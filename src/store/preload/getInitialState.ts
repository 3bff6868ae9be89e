import { StorageKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';
import { processEventTypes } from '../static/eventTypes';
import type { LinkTable } from '../static/linkTypes';
import { getStateJson } from '../static/stateJson';
import { INITIAL_STATE as INITIAL_STATIC_STATE } from '../static/staticSlice';
import { getCurrentOddsDisplayType } from './getCurrentOddsDisplayType';
import { getPersistedState, type PersistedState } from './persistedState';

function buildStatic(linkData: LinkTable, persisted: PersistedState['static']) {
  return {
    ...INITIAL_STATIC_STATE,
    links: linkData,
    eventTypes: processEventTypes(getStateJson().eventTypes),
    teaserCompetitions: { ...persisted?.teaserCompetitions },
    states: { ...persisted?.states },
  };
}

/** What the app knows before any request: its own tables, the last run, the customer's preferences. */
export function getInitialState({ linkData }: { linkData: LinkTable }) {
  return (
    storage: AppStorage,
    sportsbookRegion: string,
    country: string,
    pxHeaders: Readonly<Record<string, string>>,
    gpsRegion: string | null,
  ) => {
    const persisted = getPersistedState(storage);
    const created = persisted.account?.session?.created;
    const isOn = (key: string) => storage.getItem(key) === 'true';
    return {
      static: buildStatic(linkData, persisted.static),
      account: { session: { created: created ? new Date(created) : null } },
      ...(persisted.betslip && { betslip: persisted.betslip }),
      cache: { ...persisted.cache, cmsContent: { events: {}, ...persisted.cache?.cmsContent, competitions: {} } },
      ...(persisted.obp && { obp: persisted.obp }),
      session: {
        lastCustomerId: persisted.session?.lastCustomerId ?? '',
        shouldUseBonusFunds: isOn(StorageKey.SHOULD_USE_BONUS_FUNDS),
        balanceHidden: isOn(StorageKey.BALANCE_HIDDEN),
        isSmartAppBannerDismissed: isOn(StorageKey.APP_BANNER_DISMISSED),
        sportsbookRegion,
        gpsRegion,
        country,
        currentOddsDisplayType: getCurrentOddsDisplayType(storage),
      },
      ...(persisted.savedBets && { savedBets: persisted.savedBets }),
      pxHeaders,
    };
  };
}
