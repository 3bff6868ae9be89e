import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';
import {
  EVENT_CONTENT_RECEIVED,
  type PageRecords,
  RECEIVE_COMPETITION_LAYOUT,
  RECEIVE_CUSTOM_PAGE_LAYOUT,
  RECEIVE_HOME_PAGE_LAYOUT,
  RECEIVE_IN_PLAY_CONTENT,
  RECEIVE_SPORT_PAGE_LAYOUT,
} from './contentActions';

/** A page whose document brings markets has its action here. */
const pageDocumentTypes = new Set<string>([
  EVENT_CONTENT_RECEIVED,
  RECEIVE_CUSTOM_PAGE_LAYOUT,
  RECEIVE_SPORT_PAGE_LAYOUT,
  RECEIVE_HOME_PAGE_LAYOUT,
  RECEIVE_COMPETITION_LAYOUT,
  RECEIVE_IN_PLAY_CONTENT,
]);

/** A page's document has arrived. The content cache and the runner prices take their part of each. */
export const isPageDocument = (action: UnknownAction): action is PayloadAction<PageRecords> =>
  pageDocumentTypes.has(action.type);
