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
  playCount?: number;
  /** Gained in all. */
  yards?: number;
}

/** Baseball. */
export interface InningRecord {
  key: string;
  number: number;
  inningName?: string;
  isPartialInning?: boolean;
  /** The runs of this inning. */
  score?: SideScore;
  halfs?: HalfInningRecord[];
}

export interface HalfInningRecord {
  key: string;
  /** "top" or "bottom". */
  half: string;
  /** Such as "Top 3rd". */
  name?: string;
  /** Of the side that bats. */
  logoUrl?: string;
  inProgress?: boolean;
  /** The runs of this half. */
  score?: SideScore;
  rows?: HalfInningEntry[];
}

/** Services may send further types. */
export type HalfInningEntry =
  | { type: 'HEADER'; key: string; title?: string; pitchCount?: number }
  | AtBatRecord
  /** With inline emphasis. */
  | { type: 'UPDATE'; key: string; formattedTitle?: string }
  | { type: 'BAT_MARKETS'; key: string; tabs?: NextBatter[] }
  | { type: 'PITCHER_SUB'; key: string; formattedTitle?: string; pitcherInImage?: string; pitcherOutImage?: string };

export interface AtBatRecord {
  type: 'EVENT';
  key: string;
  isLiveAtBat?: boolean;
  /** Their place in the batting order. */
  hitter?: { order?: number };
  /** While another bats it also tells how the at-bat ended. */
  batterName?: string;
  playerImage?: string;
  balls?: number;
  strikes?: number;
  plays?: PitchRecord[];
}

export interface PitchRecord {
  key: string;
  /** 1 for the first to this batter. */
  number?: number;
  /** "green", "red" or "blue". */
  color?: string;
  title?: string;
  type?: string;
  /** In miles per hour. */
  speed?: number;
  /** Where it crossed the plate: 0 is the middle of the strike zone, 100 its edge. */
  pitch?: { x?: number; y?: number };
  /** Occupied, 1 to 3. */
  bases?: number[];
}

/** Their markets stand in the answer on player markets. */
export interface NextBatter {
  key: string;
  title?: string;
  image?: string;
  players?: { id: string; stats: string[] }[];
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
