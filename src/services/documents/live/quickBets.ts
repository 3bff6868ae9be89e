export interface QuickBetsSelection {
  key: string;
  selectionId: number;
  selectionName: string;
  shortSelectionName?: string;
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
  statsBar?: { stats?: { label: string; value: string | number }[][]; logo?: string; sportIcon?: string };
}

/** The markets that one can bet on at a moment's notice while an event is live. */
export interface QuickBetsDocument {
  comp?: string;
  tabs?: {
    title: string;
    markets: QuickBetsMarket[];
    filters?: { key: string; label: string; timePeriod?: string; selectionIds: number[] }[];
  }[];
}
