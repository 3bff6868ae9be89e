import { createSelector } from '@reduxjs/toolkit';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { createBetsRows } from '#/my-bets/model/rows/createBetsRows';
import type { MyBetsRow } from '#/my-bets/model/rows/rowTypes';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { getEventRecord } from '../model/eventRecordSelectors';

interface HeaderRow {
  kind: 'EventBetsHeader';
  /** What it says. */
  key: string;
}

interface InfoRow {
  kind: 'EventBetsInfo';
  key: string;
}

export type EventBetsRow = MyBetsRow | HeaderRow | InfoRow;

interface OfEvent {
  eventId: number;
}

const noBets: MyBetDetails[] = [];
const infoRow: InfoRow = { kind: 'EventBetsInfo', key: 'EventBetsInfo' };

export const getActiveEventBets = (state: RootState, { eventId }: OfEvent) =>
  getEventRecord(state, { eventId })?.eventBets?.activeBets ?? noBets;

const getSettledEventBets = (state: RootState, { eventId }: OfEvent) =>
  getEventRecord(state, { eventId })?.eventBets?.settledBets ?? noBets;

/** The customer's bets on a game: first those that are open, then those that are over. */
export const createGetEventBetsRows = () =>
  createSelector(
    [
      getActiveEventBets,
      getSettledEventBets,
      getSportsbookRegion,
      getCurrentDisplayOddsType,
      (state: RootState) => state.cache.myBets.defaultState.records.betBackTokens,
    ],
    (activeBets, settledBets, sportsbookRegion, currentDisplayOddsType, betBackTokens): EventBetsRow[] => {
      const surroundings = { sportsbookRegion, currentDisplayOddsType };
      const list = (key: string, bets: MyBetDetails[], tokens?: typeof betBackTokens): EventBetsRow[] =>
        bets.length === 0
          ? []
          : createBetsRows<EventBetsRow>({
              ...surroundings,
              initialValue: [{ kind: 'EventBetsHeader', key }],
              betsStateForSelection: bets,
              betBackTokens: tokens,
            });
      const rows = [
        ...list(QVLocalisedString('eventBets.headerRow.activeBets.title'), activeBets, betBackTokens),
        ...list(QVLocalisedString('eventBets.headerRow.settledBets.title'), settledBets),
      ];
      return rows.length === 0 ? rows : [...rows, infoRow];
    },
  );
