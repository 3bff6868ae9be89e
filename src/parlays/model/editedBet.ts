/*
 * Reads the bet that is being edited in the hub: the bet itself, the leg opened for a swap, that
 * leg's market and the runners it may change to. The store slice holds only ids for the opened
 * leg, so its market comes from the content records.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { CachedRunner } from '#/store/content/contentRecords';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RootState } from '#/store/storeTypes';

const getEditable = ({ parlayHub }: RootState) => parlayHub.editable;
export const getEditedBet = (state: RootState) => getEditable(state).overviewBettingOpportunity;
export const getOpenedLeg = (state: RootState) => getEditable(state).currentEditedSelection;

/**
 * With no leg opened the market id is empty text, and callers must expect no market.
 */
const getOpenedMarket = (state: RootState) => getMarket(state, getOpenedLeg(state).marketId ?? '');

export const getCurrentEditableMarketName = (state: RootState) => getOpenedMarket(state)?.marketName ?? '';

/**
 * One shared list, so that repeated empty results are the same reference and do not cause renders.
 */
const noRunners: CachedRunner[] = [];

/** What the opened leg can be: the runners of its market but those that other legs are on. */
export const getRunnersToSwap = createSelector(
  [getOpenedMarket, getOpenedLeg, getEditedBet],
  (market, { selectionId }, bet) => {
    if (!market?.runners || !bet) return noRunners;
    const { marketId } = market;
    // Ids are built by the same function for legs and runners, so they can be compared. With
    // runners 1, 2 and 3 and legs on 1 and 2, opening the leg on 1 offers 1 and 3: the opened
    // runner stays in the list although it is taken.
    const taken = new Set(bet.selections.map(getRunnerId));
    return market.runners.filter(
      (runner) =>
        runner.selectionId === selectionId || !taken.has(getRunnerId({ marketId, selectionId: runner.selectionId })),
    );
  },
);
