/*
 * Sends a page three kinds of message: the customer's session, whether the view has focus, and the
 * geolocation token. Each has its own effect, so a change in one doesn't repeat the others, while
 * loads is an input of all three and has them sent again for a new page.
 */
import { useIsFocused } from '@react-navigation/native';
import { dequal } from 'dequal';
import { useEffect, useEffectEvent } from 'react';
import { selectProductGeolocationJWT } from '#/account/model/geolocationSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { Product } from '#/config/environment/product';
import {
  getSportsbookRegion,
  isInBackground,
  isLoggedIn,
  selectSportsbookPlayableBalance,
} from '#/config/session/sessionSelectors';
import type { MessageToPage } from '#/shell/webPages/PageFrame';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getCasinoEnvironment, selectSessionRecord } from '../bridge/bridgeRecords';
import { geolocationTokenUpdated, type PageSession, sessionUpdated, webViewIsFocused } from './pageMessages';

const selectPageSession = (state: RootState): Omit<PageSession, 'environment'> => ({
  ...selectSessionRecord(state),
  region: getSportsbookRegion(state),
  isLoggedIn: isLoggedIn(state),
  playableBalance: selectSportsbookPlayableBalance(state),
  betslipIds: Object.keys(state.betslip.selections),
  oddsDisplayType: getCurrentDisplayOddsType(state),
});

/**
 * Tells a page of another product what it has to know: all of it when it has loaded, then what changes. `loads` counts
 * the pages that the view has shown: a new one knows nothing yet.
 */
export function usePageUpdates(product: Product, loads: number, tellPage: (message: MessageToPage) => void) {
  const { target } = useDependencies().runtimeEnv;
  // The selector builds a new object and a new list of ids each time. Comparing by content keeps
  // the earlier session while nothing in it differs, so the effect below doesn't repeat the
  // message.
  const session = useStateSelector(selectPageSession, dequal);
  const geoToken = useStateSelector(selectProductGeolocationJWT(product));
  const isAppInBackground = useStateSelector(isInBackground);
  // Needs both: this screen in front and the app in the foreground.
  const isFocused = useIsFocused() && !isAppInBackground;

  // Before the first load a message is dropped, not queued; once loads is 1 the effects run again
  // with the values of that moment.
  const tell = useEffectEvent((message: MessageToPage) => {
    if (loads > 0) tellPage(message);
  });
  useEffect(() => {
    tell(sessionUpdated({ environment: getCasinoEnvironment(target), ...session }));
  }, [loads, target, session]);
  useEffect(() => tell(webViewIsFocused(isFocused)), [loads, isFocused]);
  useEffect(() => {
    // The loss of a token isn't announced; nothing is sent until there is one again.
    if (geoToken) tell(geolocationTokenUpdated(geoToken));
  }, [loads, geoToken]);
}
