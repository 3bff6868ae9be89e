/*
 * Lists the rows of the bet on several games: a label, each same game parlay with its legs and
 * conflicts, then the remaining single legs. One line is drawn down the list in pieces, each row
 * saying whether it enters from above and leaves below, so neighbouring rows and separators must
 * agree. Conflicts break the line, and the next row starts without one.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getRunnerId } from '#/store/core/getRunnerId';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetLeg, SameGameParlay } from '../../model/betslipTypes';
import { isBettableSGP } from '../../model/entries/betEntries';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { getSameGameMultiples, getSameGameParlays } from '../../model/selectors/sgpSelectors';
import { BetslipContainerKey, type BetslipItem } from '../../screen/sections/betslipItem';
import {
  createJoiningSeparator,
  createOverviewAccessibilityLabel,
  DEFAULT_ICON_SIZE,
  ITEM_SEPARATOR_SGP_PLUS_0_FULL,
  SECTION_SPACE_SGP_PLUS_AFTER,
} from '../../screen/sections/itemFactories';
import { getShowSGPMultiples } from '../../screen/sections/shownBets';
import { VM } from '../../screen/sections/VM';
import { createSGPPlusDetailsCell, createSGPRunners } from './sgpItems';

/** The selections of the bet on several games that belong to none of its same game parlays. */
const getSgpPlusSingles = createSelector(
  getSameGameMultiples,
  getSameGameParlays,
  getSingles,
  ({ betCombination }, sameGameParlays, singles): BetLeg[] => {
    // Once the bet has combinations they are taken as they stand, and the singles aren't
    // consulted.
    if (betCombination?.legCombinations) {
      return betCombination.legCombinations.flatMap(({ legGroup, runners = [] }) =>
        legGroup ? [] : runners.slice(0, 1),
      );
    }
    const records = Object.values(sameGameParlays);
    // These ids are looked up by the keys of the singles, so getRunnerId must give the same form
    // as those keys.
    const ofGames = new Set(
      records.flatMap((record) => [
        ...(isBettableSGP(record) ? (record.betWithOdds?.bet.legs ?? []) : []).map(getRunnerId),
        ...record.runnerConflicts.map(getRunnerId),
      ]),
    );
    return Object.entries(singles).flatMap(([id, { legs }]) => (ofGames.has(id) ? [] : legs.slice(0, 1)));
  },
);

const sectionName = 'sgpPlus';
/** Selections that stand in the way end the line that joins the legs. */
const hasConflicts = (record: SameGameParlay | undefined) => record !== undefined && record.runnerConflicts.length > 0;
/**
 * Games use their index as the sequence and singles go on from the number of games, so two games
 * and three singles give separators 0 to 3 without a repeat.
 */
const joinAfter = (sequence: number, showJoiningLine: boolean) =>
  createJoiningSeparator({ sectionName, sequence, showJoiningLine, iconWidth: DEFAULT_ICON_SIZE });

function listGames(records: readonly SameGameParlay[], hasSingles: boolean): BetslipItem[] {
  return records.flatMap((record, index) => {
    // A game is last only if no single follows; otherwise its legs and separator must carry the
    // line on to the singles.
    const isLast = !hasSingles && index === records.length - 1;
    // Looks back at the previous game, matching the separator between them, which has no line
    // after a conflict either.
    const continuesFromAbove = index > 0 && !hasConflicts(records[index - 1]);
    return [
      createSGPPlusDetailsCell(record, sectionName, continuesFromAbove, true),
      ...createSGPRunners(record, sectionName, {
        withJoiningLines: true,
        continuesAbove: true,
        continuesBelow: !isLast,
      }),
      ...(isLast ? [] : [joinAfter(index, !hasConflicts(record))]),
    ];
  });
}

function listSingles(singles: readonly BetLeg[], records: readonly SameGameParlay[]): BetslipItem[] {
  return singles.flatMap((runner, index) => {
    const isLast = index === singles.length - 1;
    // The first single joins the last game unless that one ends in conflicts; later singles always
    // join the one before.
    const item: BetslipItem = {
      type: VM.ParlayRunner,
      runner,
      sectionName,
      showTopJoiningLine: index > 0 || !hasConflicts(records.at(-1)),
      showBottomJoiningLine: !isLast,
      isLast,
      sequence: index,
      hideCashout: true,
      paddingRight: 'base',
      paddingTop: 'siblingSpace',
      paddingBottom: 'siblingSpace',
      paddingLeft: 0,
      singleRunnersCount: singles.length,
    };
    return isLast ? [item] : [item, joinAfter(records.length + index, true)];
  });
}

export const getSameGameParlayPlusItems = createSelector(
  getShowSGPMultiples,
  getSameGameParlays,
  getSgpPlusSingles,
  getSameGameMultiples,
  (isShown, sameGameParlays, singles, { betWithOdds }): BetslipItem[] => {
    if (!isShown) return [];
    // Whole-number event ids come out of Object.values in rising order, whatever the order of
    // adding. The same array goes to both list functions, so "the last game" means the same in
    // each.
    const records = Object.values(sameGameParlays);
    // Before the bet has odds, a parlay counts as one leg: two games and one single make 3.
    const legCount = betWithOdds?.bet.legs.length ?? records.length + singles.length;
    return [
      createOverviewAccessibilityLabel(BetslipContainerKey.SGP_PLUS, legCount, {
        sgpCount: records.length,
        straightsCount: singles.length,
      }),
      ...listGames(records, singles.length > 0),
      ...listSingles(singles, records),
      ITEM_SEPARATOR_SGP_PLUS_0_FULL,
      SECTION_SPACE_SGP_PLUS_AFTER,
    ];
  },
);

/** The legs of the bet on several games, joined by one line. */
export const useSameGameParlayPlusSection = (): BetslipItem[] => useStateSelector(getSameGameParlayPlusItems);
