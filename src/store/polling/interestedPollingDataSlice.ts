import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  EVENT_CONTENT_RECEIVED,
  EVENT_UNMOUNT,
  type eventContentReceived,
  type eventUnmount,
} from '../content/contentActions';

interface InterestedPollingData {
  /** What each screen shows, under a key of its own. */
  markets: Record<string, string[]>;
  liveEvents: Record<string, number[]>;
  /** Markets of visible odds buttons; an id may stand here twice. */
  marketSubscription: string[];
  /** The sport that each live screen shows. */
  liveSport: Record<string, number>;
}

export const INITIAL_STATE: InterestedPollingData = {
  markets: {},
  liveEvents: {},
  marketSubscription: [],
  liveSport: {},
};

const primaryMarketKey = (eventId: number) => `${eventId}-primaryMarketId`;

function removeKeys(record: Record<string, unknown>, keys: readonly string[]) {
  for (const key of keys) delete record[key];
}

const withoutMarkets = (marketIds: string[], removed: readonly string[]) =>
  marketIds.some((marketId) => removed.includes(marketId))
    ? marketIds.filter((marketId) => !removed.includes(marketId))
    : marketIds;

const interestedPollingDataSlice = createSlice({
  name: 'interestedPollingData',
  initialState: INITIAL_STATE,
  reducers: {
    addMarkets: (state, { payload }: PayloadAction<Record<string, string[]>>) => {
      Object.assign(state.markets, payload);
    },
    removeMarkets: (state, { payload }: PayloadAction<string[]>) => removeKeys(state.markets, payload),
    addLiveEvents: (state, { payload }: PayloadAction<Record<string, number[]>>) => {
      Object.assign(state.liveEvents, payload);
    },
    removeLiveEvents: (state, { payload }: PayloadAction<string[]>) => removeKeys(state.liveEvents, payload),
    addLiveSport: (state, { payload }: PayloadAction<Record<string, number>>) => {
      Object.assign(state.liveSport, payload);
    },
    removeLiveSport: (state, { payload }: PayloadAction<string[]>) => removeKeys(state.liveSport, payload),
    incrementMarketSubscriptions: (state, { payload }: PayloadAction<string[]>) => {
      state.marketSubscription.push(...payload);
    },
    decrementMarketSubscriptions: (state, { payload }: PayloadAction<string[]>) => {
      state.marketSubscription = withoutMarkets(state.marketSubscription, payload);
    },
    removeClosedMarkets: (state, { payload }: PayloadAction<string[]>) => {
      if (payload.length === 0) return;
      for (const [key, marketIds] of Object.entries(state.markets)) {
        state.markets[key] = withoutMarkets(marketIds, payload);
      }
      state.marketSubscription = withoutMarkets(state.marketSubscription, payload);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(EVENT_CONTENT_RECEIVED, (state, { payload }: ReturnType<ReturnType<typeof eventContentReceived>>) => {
        const eventId = payload.page?.eventId;
        const primaryMarketId = eventId && payload.events?.[eventId]?.primaryMarketId;
        if (primaryMarketId) state.markets[primaryMarketKey(eventId)] = [primaryMarketId];
      })
      .addCase(EVENT_UNMOUNT, (state, { payload }: ReturnType<typeof eventUnmount>) => {
        if (payload.eventId) delete state.markets[primaryMarketKey(payload.eventId)];
      }),
});

export const interestedPollingDataActions = interestedPollingDataSlice.actions;
export const interestedPollingDataReducer = interestedPollingDataSlice.reducer;
