/*
 * Holds saved bets in three records: the legs by saved-bet key, the priced rows by the same key,
 * and the selections by runner key. The key comes from generateSavedBetId, so saving the same
 * selections again replaces the entry. Removal goes through removeSavedBet, which keeps the three
 * records in step. When a saved bet is placed, its key is set first; success then removes that
 * bet, while an error or a change of selections forgets the key.
 */
import { createSelector, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { betslipActions, changesSelections } from '#/betslip/model/betslipSlice';
import type { Selection } from '#/betslip/model/betslipTypes';
import type { SavedBetRow } from '#/services/betting/savedBetRows';
import type { ImplyBetLeg } from '#/services/betting/sibMethods';
import type { RootState } from '#/store/storeTypes';

interface SavedBetContent {
  betLegs: ImplyBetLeg[];
  /** Milliseconds since 1970. */
  savedTime: number;
}

/** Bets that are kept on the device, until another customer logs in there. */
export interface SavedBetsState {
  /** By saved-bet key, which the same legs always give. */
  savedContent: Record<string, SavedBetContent>;
  /** As last priced. */
  savedBets: Record<string, SavedBetRow[]>;
  /** The singles that the saved bets were made of, by runner key. */
  savedSelections: Record<string, Selection>;
  showSavedBetsBanner: boolean;
  showBetFailedToSave: boolean;
  /** The saved bet that is being placed; the empty text for none. */
  placedBetSavedId: string;
}

export const DEFAULT_SAVED_BETS_STATE: SavedBetsState = {
  savedContent: {},
  savedBets: {},
  savedSelections: {},
  showSavedBetsBanner: false,
  showBetFailedToSave: false,
  placedBetSavedId: '',
};

/**
 * With 9 bets kept there is room for one more; from 10 on getIsNumberOfSavedBetsExceeded is true.
 */
const MOST_SAVED_BETS = 10;

/**
 * Just the fields that the key is made of. Market 2 with selection 9 and market 1 with selection
 * 7, both without options, give 2-9 and 1-7, which are sorted and joined to 1-7_2-9. Of an option
 * only its type counts.
 */
interface SavedLeg extends Pick<ImplyBetLeg, 'options'> {
  betRunners: readonly { runner: { marketId: string; selectionId: number | string } }[];
}

/** The same for the same selections, in whatever order, at whatever line. */
export const generateSavedBetId = (betLegs: readonly SavedLeg[]): string =>
  betLegs
    .flatMap(({ betRunners, options = [] }) =>
      betRunners.map(({ runner }) =>
        [runner.marketId, runner.selectionId, ...options.map(({ optionType }) => optionType)].join('-'),
      ),
    )
    .sort()
    .join('_');

/**
 * Builds a new record without the key; an unknown key leaves the entries as they were.
 */
const removeBets = <Value>(bets: Record<string, Value>, key: string) =>
  Object.fromEntries(Object.entries(bets).filter(([savedBetKey]) => savedBetKey !== key));

function removeSavedBet(state: SavedBetsState, key: string) {
  state.savedContent = removeBets(state.savedContent, key);
  state.savedBets = removeBets(state.savedBets, key);
  // Gathered after the content has been removed, or the bet's own runners would still count as in
  // use.
  const remaining = new Set(
    Object.values(state.savedContent).flatMap(({ betLegs }) =>
      betLegs.flatMap(({ betRunners }) => betRunners.map(({ runner }) => `${runner.marketId}-${runner.selectionId}`)),
    ),
  );
  // A selection may serve several saved bets, so it goes only when no remaining bet names it. If
  // bets 1-7 and 1-7_2-9 are saved, removing the second drops 2-9 and keeps 1-7. The ids here are
  // market and selection without options, so savedSelections has to be keyed in that form.
  const selections = Object.entries(state.savedSelections);
  state.savedSelections = Object.fromEntries(selections.filter(([id]) => remaining.has(id)));
}

/** What is placed now is another bet, or none. */
const isOtherBet = isAnyOf(changesSelections, betslipActions.placeBetError, betslipActions.retainSelections);

const savedBetsSlice = createSlice({
  name: 'savedBets',
  initialState: DEFAULT_SAVED_BETS_STATE,
  reducers: {
    removeSaved: (state, { payload }: PayloadAction<string>) => removeSavedBet(state, payload),
    saveContent: (state, { payload }: PayloadAction<SavedBetContent & { savedBetKey: string }>) => {
      // The key is taken out because it is already the name of the entry.
      const { savedBetKey, ...content } = payload;
      state.savedContent[savedBetKey] = content;
    },
    saveBets: (state, { payload }: PayloadAction<SavedBetsState['savedBets']>) => {
      // Replaces all rows at once, unlike saveSelections, which adds to what is there.
      state.savedBets = payload;
    },
    saveSelections: (state, { payload }: PayloadAction<SavedBetsState['savedSelections']>) => {
      // Merges, so that selections of bets saved earlier stay. Those that no saved content names
      // are dropped at the next removal.
      Object.assign(state.savedSelections, payload);
    },
    showBetWasSaved: (state, { payload }: PayloadAction<boolean>) => {
      state.showSavedBetsBanner = payload;
    },
    showBetFailedToSave: (state, { payload }: PayloadAction<boolean>) => {
      state.showBetFailedToSave = payload;
    },
    setPlacedBetSavedId: (state, { payload }: PayloadAction<string>) => {
      state.placedBetSavedId = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(betslipActions.placeBetSuccess, (state) => {
        // Cases run before matchers, so the key can still be read here even if the same action
        // also matches below. With no saved bet being placed, nothing is removed.
        if (state.placedBetSavedId) removeSavedBet(state, state.placedBetSavedId);
      })
      .addMatcher(isOtherBet, (state) => {
        // Otherwise the success of a later, different bet would remove this saved one.
        state.placedBetSavedId = '';
      }),
});

export const saveBetActions = savedBetsSlice.actions;
export const savedBetsReducer = savedBetsSlice.reducer;

export const getSavedContent = ({ savedBets }: RootState) => savedBets.savedContent;
/**
 * An entry without legs counts as not saved, just like a missing one.
 */
export const isSelectionSaved = (state: RootState, savedBetKey: string) =>
  (getSavedContent(state)[savedBetKey]?.betLegs.length ?? 0) > 0;
export const getIsNumberOfSavedBetsExceeded = (state: RootState) =>
  Object.keys(getSavedContent(state)).length >= MOST_SAVED_BETS;
/** One list of all rows. */
export const getSavedBets = createSelector(
  ({ savedBets }: RootState) => savedBets.savedBets,
  (bets) => Object.values(bets).flat(),
);
