/** "Home" or "Away", in any letter case. */
type SideText = string;
type SideScore = Readonly<{ home?: number; away?: number }>;

export interface PlayRecord {
  key: string;
  clock?: string;
  team?: SideText;
  players?: { id: string; stats?: string | string[] }[];
  description?: string;
  /** Basketball: the score after the play, and who scored with it. */
  score?: SideScore & { scored?: string };
  image?: string;
  /** American football. */
  location?: string;
  isRedZone?: boolean;
}

export interface PlaySection {
  key: string;
  inProgress?: boolean;
  /** There are plays, but they come with another answer. */
  hasPlays?: boolean;
  plays?: PlayRecord[];
}

/** American football: one attack. */
export interface DriveRecord extends PlaySection {
  team?: SideText;
  scoreTeam?: SideText;
  title?: string;
  score?: SideScore;
  scoreText?: string;
}

/** Baseball. */
export interface InningRecord {
  key: string;
  number: number;
  inningName?: string;
  isPartialInning?: boolean;
  halfs?: { key: string; half: string; name?: string; logoUrl?: string; rows?: HalfInningEntry[] }[];
}

/** The other members differ by `type`: an at-bat, a change of pitchers, the next batters' markets. */
export interface HalfInningEntry extends Readonly<Record<string, unknown>> {
  type: string;
  key: string;
}

/** What has happened so far, latest first, in the sections of the sport: one of the three lists is there. */
export interface PlayByPlayDocument {
  comp?: string;
  /** The sections that are open at first. */
  defaultExpandedKeys?: string[];
  /** By player id, then by statistic. */
  stats?: Readonly<Record<string, Readonly<Partial<Record<string, number>>>>>;
  score?: SideScore & { possession?: string; scorePerPeriod?: Readonly<Record<string, SideScore>> };
  drives?: DriveRecord[];
  periods?: (PlaySection & { name?: string })[];
  innings?: InningRecord[];
}
