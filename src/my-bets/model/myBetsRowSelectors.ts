import { createSelector } from '@reduxjs/toolkit';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { getMyBetsState, type ListedStateKey } from './myBetsSlice';
import { MyBetsStateKey, MyBetsTab } from './myBetsVocabulary';
import { ofBetType } from './rows/betFacts';
import { createBetsRows } from './rows/createBetsRows';
import type { MyBetsRow, StaticRow } from './rows/rowTypes';

export const STATE_SELECTION_ROW: StaticRow = { ...ofBetType, kind: 'StateSelectionRow', key: 'StateSelectionRow' };
export const VIEW_RACING_BETS_ROW: StaticRow = { ...ofBetType, kind: 'ViewRacingBetsRow', key: 'ViewRacingBetsRow' };

interface ListProps {
  myBetsStateKey?: ListedStateKey;
  selectedTab: string | null;
}

const areas = {
  [MyBetsTab.ACTIVE]: 'activeBets',
  [MyBetsTab.SETTLED]: 'settledBets',
  [MyBetsTab.SAVED]: 'savedBets',
} as const;
/** The list that a tab shows. */
export const getSelectedArea = (selectedTab: string | null) =>
  selectedTab !== null && selectedTab in areas ? areas[selectedTab as MyBetsTab] : undefined;

const noBets: MyBetDetails[] = [];
const noRows: MyBetsRow[] = [];

export function getSelectedBets(state: RootState, { myBetsStateKey, selectedTab }: ListProps): MyBetDetails[] {
  const area = getSelectedArea(selectedTab);
  return area ? getMyBetsState(state, { myBetsStateKey })[area].bets : noBets;
}

/** The bets that the filter lets through; nothing where there is none. */
function getFilter(state: RootState, { myBetsStateKey, selectedTab }: ListProps): string[] | undefined {
  const area = getSelectedArea(selectedTab);
  const records = area && getMyBetsState(state, { myBetsStateKey })[area];
  return records?.isCashoutOnly ? records.filteredBetIds : undefined;
}

const createGetShownBets = () =>
  createSelector([getSelectedBets, getFilter], (bets, filter) =>
    filter ? bets.filter(({ betId }) => filter.includes(betId)) : bets,
  );

/** Open bets only can be exchanged for a token, and only those of the customer's own region. */
export const selectBetBackTokens = (state: RootState, { selectedTab }: ListProps) =>
  selectedTab === MyBetsTab.ACTIVE ? state.cache.myBets.defaultState.records.betBackTokens : undefined;

export const createGetMyBetsRows = () =>
  createSelector(
    [createGetShownBets(), getSportsbookRegion, getCurrentDisplayOddsType, selectBetBackTokens],
    (betsStateForSelection, sportsbookRegion, currentDisplayOddsType, betBackTokens): MyBetsRow[] =>
      betsStateForSelection.length === 0
        ? noRows
        : createBetsRows({
            initialValue: [],
            sportsbookRegion,
            currentDisplayOddsType,
            betsStateForSelection,
            betBackTokens,
          }),
  );

const staticRows = {
  [MyBetsStateKey.DEFAULT_STATE]: [STATE_SELECTION_ROW, VIEW_RACING_BETS_ROW],
  [MyBetsStateKey.OTHER_STATE]: [VIEW_RACING_BETS_ROW],
};

/** The rows of a tab below its options. These stay where a filter lets nothing through: it can be changed there. */
export const createGetBetsWithStaticRows = () =>
  createSelector(
    [
      createGetMyBetsRows(),
      (_state: RootState, { myBetsStateKey = MyBetsStateKey.DEFAULT_STATE }: ListProps) => myBetsStateKey,
      (state: RootState, props: ListProps) =>
        getFilter(state, props) !== undefined && getSelectedBets(state, props).length > 0,
    ],
    (rows, myBetsStateKey, hasFilteredBets) =>
      rows.length > 0 || hasFilteredBets ? [...staticRows[myBetsStateKey], ...rows] : rows,
  );
