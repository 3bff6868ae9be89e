/*
 * Builds the page content reducers from one factory; each starts as an empty record and has no
 * cases of its own, so a dispatched action leaves its state as it is.
 */
import { createSlice } from '@reduxjs/toolkit';

type PageContent = Record<string, unknown>;

/** The laid-out content of each kind of page, by page. */
const createPageContentReducer = (name: string) =>
  createSlice({ name, initialState: {} as PageContent, reducers: {} }).reducer;

export const homeCMPContentReducer = createPageContentReducer('homeCMPContent');
export const eventContentReducer = createPageContentReducer('eventRecords');
export const competitionContentReducer = createPageContentReducer('competitionContent');
export const inPlayReducer = createPageContentReducer('inPlay');
export const customPageContentReducer = createPageContentReducer('customPageContent');
