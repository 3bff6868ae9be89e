import type { LinkedAttachments } from '../records/linkedRecords';

export interface QuickBetsSelection {
  key: string;
  selectionId: number;
  selectionName: string;
  shortSelectionName?: string;
}

export interface QuickBetsStats {
  /** In groups. */
  stats?: { label: string; value: string | number }[][];
  logo?: string;
  sportIcon?: string;
}

export interface QuickBetsMarket {
  key: string;
  /** Markets that follow each other with the same one stand under one header. */
  aggregateKey?: string;
  marketId: string;
  marketName: string;
  logo?: string;
  /** How the selections are laid out, such as "TwoByOne". */
  type: string;
  selections: QuickBetsSelection[];
  /** Of the selections shown at first. */
  displayLimit?: number;
  marketHeader?: {
    title?: string;
    logo?: string;
    sublogo?: string;
    subtitle?: string;
    tagTitle?: string;
    isInteractable?: boolean;
  };
  marketBlurbs?: string[];
  marketLabel?: string;
  marketLabelLogo?: string;
  player?: { name?: string; image?: string; onDeck?: boolean; inHole?: boolean };
  options?: { useNewPlayerHeader?: boolean; isCollapsable?: boolean };
  statsBar?: QuickBetsStats;
}

/** A part of what a tab shows, such as a few minutes of the game. */
export interface QuickBetsFilter {
  /** Unique within the tab. */
  key: string;
  label: string;
  /** Stands above the label. */
  timePeriod?: string;
  /** What it leaves. */
  selectionIds: number[];
}

export interface QuickBetsTab {
  title: string;
  markets: QuickBetsMarket[];
  filters?: QuickBetsFilter[];
}

/** The markets that one can bet on at a moment's notice while an event is live. */
export interface QuickBetsDocument {
  comp?: string;
  tabs: QuickBetsTab[];
  /** The markets themselves, with their first prices: what comes next in a game has been on no other page. */
  attachments?: LinkedAttachments;
}
