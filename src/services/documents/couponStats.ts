/** By selection id: the two teams of an event are known by their selections in its main market. */
type BySelection<Value> = Readonly<Record<string, Value>>;

export interface StatsTeam {
  selectionId: number;
  homeOrAway?: 'HOME' | 'AWAY';
  /** "#rrggbb" */
  primaryColor?: string;
  secondaryColor?: string;
}

export interface StatsShare {
  selectionId: number;
  /** From 0 to 100. */
  percentage: number;
}

/** Games won and lost by the odds of each main market, such as "3-2". */
export interface RecordAgainst {
  spread?: string;
  moneyline?: string;
  total?: string;
}

/** What others bet on an event, and how its teams fared before. */
export interface CouponStats {
  selections?: BySelection<StatsTeam>;
  widgets: {
    /** Of the money and of the bets on the spread. */
    spread?: { data?: { money?: StatsShare[]; bet?: StatsShare[] }; hasPlacedBets?: boolean };
    recordAgainst?: { selections?: BySelection<RecordAgainst> };
    /** "W", "L" or "T" for each game, the latest first. */
    lastFiveGames?: { selections?: BySelection<string[]> };
  };
}

type Rankings = BySelection<number | string>;

/** The teams' places in the season's rankings, by selection id or by competition id and selection id. */
export interface SeasonData {
  rankings: Readonly<Record<string, number | string | Rankings>>;
}
