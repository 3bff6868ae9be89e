import { type CaseReducer, createSlice, type PayloadAction, prepareAutoBatched } from '@reduxjs/toolkit';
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

/** Only the streams follow what is shown: nothing that is drawn has to look at once whether such a change concerns it. */
const quietly = <Payload>(reducer: CaseReducer<InterestedPollingData, PayloadAction<Payload>>) => ({
  reducer,
  prepare: prepareAutoBatched<Payload>(),
});

const interestedPollingDataSlice = createSlice({
  name: 'interestedPollingData',
  initialState: INITIAL_STATE,
  reducers: {
    addMarkets: quietly<Record<string, string[]>>((state, { payload }) => {
      Object.assign(state.markets, payload);
    }),
    removeMarkets: quietly<string[]>((state, { payload }) => removeKeys(state.markets, payload)),
    addLiveEvents: quietly<Record<string, number[]>>((state, { payload }) => {
      Object.assign(state.liveEvents, payload);
    }),
    removeLiveEvents: quietly<string[]>((state, { payload }) => removeKeys(state.liveEvents, payload)),
    addLiveSport: (state, { payload }: PayloadAction<Record<string, number>>) => {
      Object.assign(state.liveSport, payload);
    },
    removeLiveSport: (state, { payload }: PayloadAction<string[]>) => removeKeys(state.liveSport, payload),
    incrementMarketSubscriptions: quietly<string[]>((state, { payload }) => {
      state.marketSubscription.push(...payload);
    }),
    decrementMarketSubscriptions: quietly<string[]>((state, { payload }) => {
      state.marketSubscription = withoutMarkets(state.marketSubscription, payload);
    }),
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
