import { combineReducers } from '@reduxjs/toolkit';

export const rootReducer = combineReducers({ support: () => ({ isSupportChatOpen: false }) });
export type RootState = ReturnType<typeof rootReducer>;
