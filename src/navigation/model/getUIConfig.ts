import type { RootState } from '#/store/storeTypes';

export const getUIConfig = (state: RootState) => state.appState.uiConfig;
