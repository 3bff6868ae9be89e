import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../storeTypes';

export const getInterestedPollingDataEvents = (state: RootState) => state.interestedPollingData.liveEvents;

/** The live events of all screens, sorted. */
export const createGetInterestedPollingDataEventIds = () =>
  createSelector(getInterestedPollingDataEvents, (events) =>
    Object.values(events)
      .flat()
      .sort((first, second) => first - second),
  );
