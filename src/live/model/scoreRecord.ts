import { createSelector } from '@reduxjs/toolkit';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import type { RootState } from '#/store/storeTypes';
import { getLiveRecord } from './liveRecordSelectors';

export type HomeOrAway = 'HOME' | 'AWAY';

export interface SideScore {
  score?: number;
  points?: number | string;
  runs?: number;
  frames?: number;
  sets?: number;
  innings?: readonly { runs?: number; wickets?: number }[];
  pointsPerPeriod?: readonly number[];
  gamesPerSet?: readonly number[];
  legsPerSet?: readonly number[];
  pointsPerSet?: readonly number[];
  runsPerInning?: readonly number[];
}

interface Base {
  loaded?: boolean;
}

/** The score of an event with the members of all sports; each has only its own. */
export interface ScoreRecord {
  kind: string;
  home?: SideScore;
  away?: SideScore;
  status?: string;
  /** "Q2", "H1", "HT" or "OT" of a basketball game. */
  period?: string;
  currentPeriod?: number;
  currentSet?: number;
  currentInning?: number;
  periodRemainingTimeMilliseconds?: number;
  regularTimeMilliseconds?: number;
  addedTimeMilliseconds?: number;
  timeMilliseconds?: number;
  inningHalf?: string;
  balls?: number;
  strikes?: number;
  outs?: number;
  bases?: Readonly<Partial<Record<'first' | 'second' | 'third', Base>>>;
  // The side in possession, by the word of the sport.
  possession?: string;
  serving?: string;
  throwing?: string;
  battingTeam?: string;
  currentPlayer?: string;
}

export interface ScoreProps {
  eventId: number | string;
  /** A record that the caller holds already; it is read in place of the stored one. */
  sportDetails?: SportDetails | null;
}
export interface SideProps extends ScoreProps {
  homeOrAway: HomeOrAway;
}

export const getSportDetails = (state: RootState, { eventId }: Pick<ScoreProps, 'eventId'>): SportDetails | undefined =>
  getLiveRecord(state, { eventId })?.sportDetails;

export const getScoreRecord = (state: RootState, props: ScoreProps) =>
  (props.sportDetails ?? getSportDetails(state, props)) as ScoreRecord | undefined;

/** Makes the factory of a selector that reads an event's score; every component on screen makes one of its own. */
export const scoreSelector =
  <Result>(read: (record: ScoreRecord) => Result, fallback: Result) =>
  () =>
    createSelector([getScoreRecord], (record) => (record ? read(record) : fallback));

/** The same for what a record says of one side. */
export const sideSelector =
  <Result>(read: (record: ScoreRecord, side: HomeOrAway) => Result, fallback: Result) =>
  () =>
    createSelector([getScoreRecord, (_state: RootState, { homeOrAway }: SideProps) => homeOrAway], (record, side) =>
      record ? read(record, side) : fallback,
    );

export const sideOf = (record: ScoreRecord, side: HomeOrAway): SideScore =>
  (side === 'HOME' ? record.home : record.away) ?? {};
export const opponentOf = (side: HomeOrAway): HomeOrAway => (side === 'HOME' ? 'AWAY' : 'HOME');
