/** Which statistics of which groups of players the league's box score shows. */
export interface BoxScoreConfig {
  groups: { key: string; label: string; columns: { key: string; label: string }[] }[];
}

export interface BoxScoreRow {
  /** The player's id. */
  id: string;
  /** Unique among all rows. */
  key: string;
  stats?: Readonly<Record<string, string | number>>;
}

export interface BoxScoreDocument {
  groups: Readonly<Record<string, BoxScoreRow[]>>;
}
