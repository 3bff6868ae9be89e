import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { obpReducer } from '#/bet-builder/model/obpSlice';
import { type ObpState, OBPBetPlacementStatusType } from '#/bet-builder/model/obpState';
import { betslipReducer } from '#/betslip/model/betslipSlice';
import type { BetslipState } from '#/betslip/model/betslipTypes';
import { keepRecords } from '#/store/core/keepRecords';
import { adoptStoredBets, type PersistedState } from '#/store/preload/persistedState';
import type { RootState } from '#/store/storeTypes';

/** What was stored of a slice, complete again; the rest belongs to this tab. */
function adoptSlice<State extends object>(
  former: State,
  stored: Partial<State> | undefined,
  restore: (stored: Partial<State>) => State,
): State {
  if (!stored) return former;
  const restored = restore(stored);
  const members = Object.keys(stored).map((member) => [member, restored[member as keyof State]]);
  return { ...former, ...Object.fromEntries(members) };
}

/** What this tab knows of a game is newer: it has asked for it. */
const addUnknown = <Records extends object>(known: Records, stored: Partial<Records> | undefined): Records => ({
  ...stored,
  ...known,
});

/**
 * What this tab has placed lies below its receipt until that is closed; the others have done with it. What was chosen
 * there once more is another bet.
 */
function keepPlacedSelections({ selections, placingBetStatus: status }: BetslipState, next: BetslipState) {
  if (status.type !== 'Success') return next;
  const placedSelections = status.placedSelections.filter((id) => !next.selections[id]);
  const kept = { ...keepRecords(selections, (id) => placedSelections.includes(id)), ...next.selections };
  return {
    ...next,
    selections: kept,
    selectionCount: Object.keys(kept).length,
    placingBetStatus: { ...status, placedSelections },
  };
}

function keepPlacedChoices({ selectedChoices, betPlacementStatus: status }: ObpState, next: ObpState): ObpState {
  if (status.type !== OBPBetPlacementStatusType.SUCCESS) return next;
  const { storeKey, choiceIds } = status.placedChoices;
  const others = next.selectedChoices[storeKey] ?? [];
  const placed = choiceIds.filter((id) => !others.includes(id));
  const kept = (selectedChoices[storeKey] ?? []).filter((id) => placed.includes(id));
  return {
    ...next,
    selectedChoices: { ...next.selectedChoices, [storeKey]: [...kept, ...others] },
    betPlacementStatus: { ...status, placedChoices: { storeKey, choiceIds: placed } },
  };
}

function withStoredBets(former: RootState, { betslip, obp, savedBets, cache }: PersistedState, action: UnknownAction) {
  const { cmsContent, runnerInfos } = former.cache;
  return {
    ...former,
    betslip: keepPlacedSelections(
      former.betslip,
      adoptSlice(former.betslip, betslip, (stored) => betslipReducer(stored, action)),
    ),
    obp: {
      ...keepPlacedChoices(
        former.obp,
        adoptSlice(former.obp, obp, (stored) => obpReducer(stored, action)),
      ),
      // The bets are those of the other tab's last quote, which may have been for another selection.
      quotedSelections: {},
      choices: addUnknown(former.obp.choices, obp?.choices),
      prices: addUnknown(former.obp.prices, obp?.prices),
      experiencesV2: addUnknown(former.obp.experiencesV2, obp?.experiencesV2),
      activeExperiences: {
        ...former.obp.activeExperiences,
        competitions: addUnknown(former.obp.activeExperiences.competitions, obp?.activeExperiences?.competitions),
        events: addUnknown(former.obp.activeExperiences.events, obp?.activeExperiences?.events),
      },
    },
    savedBets: savedBets ?? former.savedBets,
    cache: {
      ...former.cache,
      cmsContent: {
        ...cmsContent,
        events: addUnknown(cmsContent.events, cache?.cmsContent?.events),
        markets: addUnknown(cmsContent.markets, cache?.cmsContent?.markets),
      },
      runnerInfos: addUnknown(runnerInfos, cache?.runnerInfos),
    },
  };
}

/** One customer has one betslip, however many tabs of the web site they have open. */
export const adoptsStoredBets =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    const next = reducer(state, action);
    return adoptStoredBets.match(action) ? withStoredBets(next, action.payload, action) : next;
  };
