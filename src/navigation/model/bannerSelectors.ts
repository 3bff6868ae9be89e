import type { RootState } from '#/store/storeTypes';

export const selectGeolocationErrors = (state: RootState) => state.geolocation.errors;
/** One error that no new check can mend is enough. */
export const selectIsGeolocationErrorRetryable = (state: RootState) =>
  state.geolocation.errors.every(({ retry }) => retry);

export const getShowSavedBetsBanner = (state: RootState) => state.savedBets.showSavedBetsBanner;
export const getBetsFailedToSave = (state: RootState) => state.savedBets.showBetFailedToSave;
export const getSavedBetsRevampBannerKind = (state: RootState) => state.savedBetsRevamp.bannerState?.kind;
