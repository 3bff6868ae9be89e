import { MarketStatus } from '#/services/documents/betting';
import type { RootState } from '#/store/storeTypes';
import type { PulseOption } from './pulseTypes';

interface Tailored {
  marketId: string;
  options: readonly PulseOption[];
}

/** Locked while the line can't be bet, unless there is an open one in another market to step to. */
export const createMapStateToProps =
  () =>
  ({ cache }: RootState, { marketId, options }: Tailored) => {
    const { markets } = cache.cmsContent;
    const isOpen = (id: string) => {
      const market = markets[id];
      return market !== undefined && market.marketStatus !== MarketStatus.SUSPENDED;
    };
    const hasWayOut = options.some((option) => option.marketId !== marketId && isOpen(option.marketId));
    return { lockButtons: !marketId || (!isOpen(marketId) && !hasWayOut) };
  };
