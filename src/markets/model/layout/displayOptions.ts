// Screens choose among shared instances and readers compare them by identity: hand on the preset, never an equal copy.

export class DisplayRankings {
  static readonly WithRankings = new DisplayRankings(true);
  static readonly NoRankings = new DisplayRankings(false);
  constructor(readonly shouldDisplayRankings: boolean) {}
}

export class DisplayLogos {
  static readonly WithLogos = new DisplayLogos(true);
  static readonly NoLogos = new DisplayLogos(false);
  constructor(readonly shouldDisplayLogos: boolean) {}
}

/** Live statistics of players beside their prices. */
export class DisplayLiveStats {
  static readonly WithStats = new DisplayLiveStats(true);
  static readonly NoStats = new DisplayLiveStats(false);
  constructor(readonly shouldDisplayLiveStats: boolean) {}
}

/** The footer with the event's date and link under a market. */
export class DisplayEventDate {
  static readonly WithDisplayDate = new DisplayEventDate(true);
  static readonly NoDate = new DisplayEventDate(false);
  constructor(readonly shouldDisplayWithDate: boolean) {}
}

/** A market leads to its event's page. */
export class CompetitorNavigationEnabled {
  static readonly Enabled = new CompetitorNavigationEnabled(true);
  static readonly Disabled = new CompetitorNavigationEnabled(false);
  constructor(readonly isEnabled: boolean) {}
}

export class DisplayMarketHeaderTitle {
  static readonly Show = new DisplayMarketHeaderTitle(true);
  static readonly Hide = new DisplayMarketHeaderTitle(false);
  constructor(readonly shouldDisplayHeaderTitle: boolean) {}
}

/** How a game stands, beside its prices: for lists of games whose page doesn't say so once for all. */
export class DisplayMarketLayoutLiveScores {
  static readonly Enabled = new DisplayMarketLayoutLiveScores(true);
  static readonly Disabled = new DisplayMarketLayoutLiveScores(false);
  constructor(readonly shouldDisplayLiveScores: boolean) {}
}

export class DisplayStatsButton {
  static readonly Enabled = new DisplayStatsButton(true);
  static readonly Disabled = new DisplayStatsButton(false);
  constructor(readonly shouldDisplayStatsButton: boolean) {}
}

/** The line under a market. */
export class DisplayFullScreenWebMarketBottomBorder {
  static readonly Show = new DisplayFullScreenWebMarketBottomBorder('Show');
  /** On small displays only. */
  static readonly HideFullScreen = new DisplayFullScreenWebMarketBottomBorder('HideFullScreen');
  static readonly HideCompletely = new DisplayFullScreenWebMarketBottomBorder('HideCompletely');
  private constructor(readonly name: string) {}
}
