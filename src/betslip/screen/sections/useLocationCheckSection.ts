/*
 * Gives the location check row while the store says that the geolocation plugin should be
 * downloaded, and otherwise an empty list.
 */
import { selectShouldDownloadGeolocationPlugin } from '#/account/model/geolocationSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetslipItem } from './betslipItem';
import { LOCATION_CHECK } from './itemFactories';

export const useLocationCheckSection = (): BetslipItem[] =>
  useStateSelector(selectShouldDownloadGeolocationPlugin) ? [LOCATION_CHECK] : [];
