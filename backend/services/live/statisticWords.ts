/*
 * Holds the wording for each statistic, so that texts about players can be put together from a
 * label, a singular and a fitting verb.
 */
import type { Statistic } from '../../world/worldTypes.ts';

interface StatisticWords {
  /** "Passing Yards" */
  label: string;
  /** "passing yard" */
  one: string;
  /** What a player does to get one. */
  verb: 'score' | 'hit' | 'record';
}

/**
 * The record type demands an entry for every statistic, so a new one doesn't compile until it has
 * its words. The verb goes with the noun: a player "hits" a home run but "records" a hit.
 */
export const statisticWords: Readonly<Record<Statistic, StatisticWords>> = {
  points: { label: 'Points', one: 'point', verb: 'score' },
  rebounds: { label: 'Rebounds', one: 'rebound', verb: 'record' },
  assists: { label: 'Assists', one: 'assist', verb: 'record' },
  touchdowns: { label: 'Touchdowns', one: 'touchdown', verb: 'score' },
  passingYards: { label: 'Passing Yards', one: 'passing yard', verb: 'record' },
  rushingYards: { label: 'Rushing Yards', one: 'rushing yard', verb: 'record' },
  receivingYards: { label: 'Receiving Yards', one: 'receiving yard', verb: 'record' },
  receptions: { label: 'Receptions', one: 'reception', verb: 'record' },
  hits: { label: 'Hits', one: 'hit', verb: 'record' },
  homeRuns: { label: 'Home Runs', one: 'home run', verb: 'hit' },
  strikeouts: { label: 'Strikeouts', one: 'strikeout', verb: 'record' },
  goals: { label: 'Goals', one: 'goal', verb: 'score' },
  shots: { label: 'Shots', one: 'shot', verb: 'record' },
};
