import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';
import { EVENT_CONTENT_RECEIVED, type PageRecords, RECEIVE_CUSTOM_PAGE_LAYOUT } from './contentActions';

/** A page whose document brings markets has its action here. */
const pageDocumentTypes = new Set<string>([EVENT_CONTENT_RECEIVED, RECEIVE_CUSTOM_PAGE_LAYOUT]);

/** A page's document has arrived. The content cache and the runner prices take their part of each. */
export const isPageDocument = (action: UnknownAction): action is PayloadAction<PageRecords> =>
  pageDocumentTypes.has(action.type);
