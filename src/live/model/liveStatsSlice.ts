import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import type { LiveStatsDocument, LiveStatsRecord } from '#/services/documents/live/liveStatsDocument';

/** Live scores and statistics by event id. */
interface LiveStatsState {
  records: Record<string, LiveStatsRecord>;
  enabled: boolean;
}

const createInitialState = (): LiveStatsState => ({ records: {}, enabled: true });

export const INITIAL_LIVE_STATS_DATA_TOP = createInitialState();
export const INITIAL_LIVE_STATS_DATA = createInitialState();

const reducers = {
  setEnabled(state: Draft<LiveStatsState>, { payload }: PayloadAction<boolean>) {
    state.enabled = payload;
  },
  /** A record that says the same stays the same object: what shows it isn't drawn again. */
  receiveLiveStats(state: Draft<LiveStatsState>, { payload }: PayloadAction<LiveStatsDocument>) {
    // Every read of a draft costs: what is compared as a whole is compared outside of it.
    const known = original(state)?.records ?? {};
    for (const [eventId, record] of Object.entries(payload.liveStats)) {
      if (!dequal(known[eventId], record)) state.records[eventId] = record as Draft<LiveStatsRecord>;
    }
  },
  /** The last good records stay. */
  receiveLiveStatsFailure() {},
};

const topLevelLiveStatsSlice = createSlice({
  name: 'liveStatsTopLevel',
  initialState: INITIAL_LIVE_STATS_DATA_TOP,
  reducers: {
    ...reducers,
    clearEvent(state, { payload }: PayloadAction<string>) {
      delete state.records[payload];
    },
  },
});

const liveStatsSlice = createSlice({ name: 'liveStats', initialState: INITIAL_LIVE_STATS_DATA, reducers });

export const topLevelLiveStatsActions = topLevelLiveStatsSlice.actions;
export const topLevelLiveStatsReducer = topLevelLiveStatsSlice.reducer;
/** For a page's own content, whose scores stand apart from all others. */
export const liveStatsActions = liveStatsSlice.actions;
export const liveStatsReducer = liveStatsSlice.reducer;
