import { selectShouldDownloadGeolocationPlugin } from '#/account/model/geolocationSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetslipItem } from '../items/betslipItem';
import { LOCATION_CHECK } from '../items/itemFactories';

export const useLocationCheckSection = (): BetslipItem[] =>
  useStateSelector(selectShouldDownloadGeolocationPlugin) ? [LOCATION_CHECK] : [];
