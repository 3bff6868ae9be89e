import { MyBetLegType, MyBetResult } from '#/services/documents/myBetVocabulary';
import { named } from './named';

export const MyBetsTab = { ACTIVE: '0', SETTLED: '1', SAVED: '2' } as const;
export type MyBetsTab = (typeof MyBetsTab)[keyof typeof MyBetsTab];

/** The bets of the customer's own region, and those of another one that they look at. */
export const MyBetsStateKey = {
  DEFAULT_STATE: 'defaultState',
  OTHER_STATE: 'otherState',
  OTHER_STATE_MODAL: 'otherStateModal',
} as const;
export type MyBetsStateKey = (typeof MyBetsStateKey)[keyof typeof MyBetsStateKey];

/** Which cell draws a row. */
export const MyBetsRowKinds = named(
  'StraightBetRow',
  'BetDetailsRow',
  'SavedBetDetailsRow',
  'ParlayBetRow',
  'TeaserRow',
  'BetDefaultRow',
  'SpaceRow',
  'RoundRobinBetRow',
  'SGPBetRow',
  'SGPMultiBetRow',
  'StateSelectionRow',
  'ViewRacingBetsRow',
  'WinnerBannerRow',
  'SavedSGPBetRow',
  'SavedSGPMultiBetRow',
  'SavedParlayBetRow',
  'SavedStraightBetRow',
);
export type MyBetsRowKinds = keyof typeof MyBetsRowKinds;

/** The second ones are within a same game parlay. */
export type MyBetsLegKinds = 'GenericBetLegRow' | 'SGPBetLegRow';

/** Decides which row a placed bet gets. */
export const BetGroup = named('SINGLE', 'SGP_MULTI', 'PARLAY', 'ROUND_ROBIN', 'SAME_GAME_PARLAY', 'TEASER', 'UNKNOWN');
export type BetGroup = keyof typeof BetGroup;

/** The same under the names that analytics and shared bets use. */
export const BetTypeGroup = named(
  'SINGLE',
  'SINGLE_GAME_PARLAY',
  'NORMAL_PARLAY',
  'SGP_PARLAY_PLUS',
  'ROUND_ROBIN',
  'TEASER',
  'UNKNOWN',
);
export type BetTypeGroup = keyof typeof BetTypeGroup;

export const OverUnderType = named('OVER', 'UNDER');

export type BetWithLegsHeaderKind = 'Parlay' | 'RoundRobin' | 'Teaser' | 'SGP' | 'SGPMulti';

/** Whether a leg is one side of a total, whose line has no sign. */
export const myBetsIsOverUnder = (legType: string | undefined) => legType === MyBetLegType.HL;

/**
 * Whether a bet leads to its event. Where a bet is shown on a page of its own, the tab doesn't count, but a bet doesn't
 * lead to the page that it is on.
 */
export function isLinkAllowed(
  tab: string | null | undefined,
  result: string | undefined,
  isForbidden = false,
  isOutsideTabs = false,
  currentEventId?: number,
  eventId?: number,
): boolean {
  if (isForbidden) return false;
  if (isOutsideTabs && (result === MyBetResult.SETTLED || currentEventId === eventId)) return false;
  if (!isOutsideTabs && tab !== MyBetsTab.ACTIVE) return false;
  return result !== MyBetResult.VOID && result !== MyBetResult.WON;
}
