import type { ComponentProps, ReactNode } from 'react';
import type { CurrencyInput } from '#/betslip/wager/CurrencyInput';
import type { ToWinLabel } from '#/betslip/wager/ToWinLabel';
import type { BetslipOddsProps } from '../../odds/BetslipOdds';

// What a betslip's screen hands to the kit: everything is ready to be drawn, and each action is a function of its own.

export const BetslipItemType = {
  BetslipParlay: 'BetslipParlay',
  BetslipLeg: 'BetslipLeg',
  BetslipConflicts: 'BetslipConflicts',
} as const;

export const BetslipSectionType = {
  Summary: 'Summary',
  SameGameParlays: 'SameGameParlays',
  StraightBets: 'StraightBets',
} as const;
export type BetslipSectionType = (typeof BetslipSectionType)[keyof typeof BetslipSectionType];

/** Why legs are set apart. */
export const ConflictType = { Uncombinable: 'Uncombinable', Unavailable: 'Unavailable' } as const;
export type ConflictType = (typeof ConflictType)[keyof typeof ConflictType];

export interface LegIdentity {
  id: string;
  sportexEventId?: string;
  rampEventId?: string;
  description: string;
  /** The owner's; the kit hands it back. */
  status?: unknown;
}

/** Both, or neither: the wager and what it would win. */
export interface StakeRecord {
  wagerInputProps?: ComponentProps<typeof CurrencyInput>;
  toWinInputProps?: ComponentProps<typeof ToWinLabel>;
}

export interface LegRecord extends LegIdentity, StakeRecord {
  /** The row has left the screen. */
  onDeleteLeg?(leg: LegIdentity): void;
  betslipOddsProps?: BetslipOddsProps;
  eventName?: string;
  formattedEventTime?: string;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  /** Nobody can bet on it at the moment. */
  isSuspended?: boolean;
  uncombinable?: boolean;
  rewards?: ReactNode;
}

export interface ParlayHeaderRecord {
  eventName: string;
  formattedEventTime?: string;
  selectionCount?: number;
  betslipOddsProps: BetslipOddsProps;
  /** One of several that are bet on together. */
  isMultiParlay?: boolean;
}

export interface ParlayRecord extends StakeRecord {
  header?: ParlayHeaderRecord;
  legs?: readonly LegRecord[];
  isFirstItem?: boolean;
  isLastItem?: boolean;
  rewards?: ReactNode;
}

export interface ConflictsRecord {
  conflictType: ConflictType;
  legs: readonly LegRecord[];
}

export type BetslipKitItem =
  | ({ type: typeof BetslipItemType.BetslipLeg } & LegRecord)
  | ({ type: typeof BetslipItemType.BetslipParlay } & ParlayRecord)
  | ({ type: typeof BetslipItemType.BetslipConflicts } & ConflictsRecord);

/** What the buttons of a section's explanation do. */
export interface SectionInfoData {
  onPrimaryButtonPress?(): void;
  onSecondaryButtonPress?(): void;
  onAfterClose?(): void;
}

export interface BetslipSection {
  type: BetslipSectionType;
  data: readonly BetslipKitItem[];
  infoData?: SectionInfoData;
}

/** In these sections the legs are joined to one bet. */
export const isSummaryLike = (type: BetslipSectionType) => type !== BetslipSectionType.StraightBets;
