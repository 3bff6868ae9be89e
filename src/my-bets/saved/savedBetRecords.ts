import { createSelector } from '@reduxjs/toolkit';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { BetGroupDefinition, MyBetDetails, MyBetLeg, MyBetLegPart } from '#/services/documents/myBetRecords';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import type { SavedBet, SavedBetPart } from '#/services/savedBets/savedBetMethods';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import { createBetsRows } from '../model/rows/createBetsRows';
import type { MyBetsRow } from '../model/rows/rowTypes';
import { getSavedBetsRevamp } from '../model/savedBetsRevampSlice';

type SavedBetLeg = NonNullable<SavedBet['legs']>[number];

const toResult = (isAvailable: boolean | undefined) => (isAvailable ? MyBetResult.SAVED : MyBetResult.UNAVAILABLE);

export const toSavedBetLegPart = ({ prices, isAvailable, ...part }: SavedBetPart): MyBetLegPart => ({
  ...part,
  price: prices?.decimalPrice,
  americanPrice: prices?.americanPrice,
  result: toResult(isAvailable),
  parsedHandicap: part.handicap,
});

export const getSavedBetLegResult = ({ parts }: SavedBetLeg) => parts?.[0] && toResult(parts[0].isAvailable);

export const toSavedBetLeg = (leg: SavedBetLeg, position: number): MyBetLeg => ({
  legNumber: position + 1,
  legType: leg.legType,
  result: getSavedBetLegResult(leg),
  parts: (leg.parts ?? []).map(toSavedBetLegPart),
  legId: leg.id,
});

/** One leg that can't be bet on any more is enough. */
export const getSavedBetAvailability = ({ legs = [] }: SavedBet) =>
  toResult(!legs.some((leg) => getSavedBetLegResult(leg) === MyBetResult.UNAVAILABLE));

export const toSavedBetDetails = (bet: SavedBet): MyBetDetails => ({
  betId: bet.id,
  betReceiptId: bet.id,
  betPrice: bet.prices?.decimalPrice,
  americanBetPrice: bet.prices?.americanPrice,
  betType: bet.betType,
  isSGP: bet.isSGP,
  groupsDefinition: bet.groupsDefinition as BetGroupDefinition[] | undefined,
  isShareable: bet.isShareable,
  links: bet.links as string[] | undefined,
  currentSize: 0,
  pandl: 0,
  isSettled: false,
  numLines: 1,
  operationInfo: [],
  placedDate: bet.savedDate,
  result: getSavedBetAvailability(bet),
  isSaved: true,
  legs: (bet.legs ?? []).map(toSavedBetLeg),
});

export const toSavedBetsDocument = ({ savedBets }: { savedBets?: SavedBet[] }): MyBetDetails[] =>
  (savedBets ?? []).map(toSavedBetDetails);

/** Saved bets show American odds, whatever the customer chose. */
export const createGetSavedBetsRows = (
  betsStateForSelection: readonly MyBetDetails[],
  sportsbookRegion: string | undefined,
): MyBetsRow[] =>
  createBetsRows({
    initialValue: [],
    sportsbookRegion,
    currentDisplayOddsType: OddsDisplayType.AMERICAN,
    betsStateForSelection,
  });

export const selectSavedBetsRows = createSelector([getSavedBetsRevamp, getSportsbookRegion], (document, region) =>
  createGetSavedBetsRows(toSavedBetsDocument(document), region),
);
