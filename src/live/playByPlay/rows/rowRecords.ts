import type { AtBatRecord, PitchRecord } from '#/services/documents/live/playByPlay';
import type { Drive, DrivePlay } from '../data/enrichDrives';
import type { HalfInning, Inning, UpcomingBatter } from '../data/enrichInnings';
import type { Period, PeriodPlay } from '../data/enrichPeriods';
import type { PlayMarketGroup } from '../data/playMarkets';
import type { RowType } from '../data/vocabulary';

/** One row of the list: its key is unique among those of its kind, its size an estimate of its height. */
interface Row<Type extends RowType> {
  type: Type;
  key: string;
  size: number;
}

interface Head {
  expanded: boolean;
  onExpanded(): void;
}

interface Entry {
  /** Of its half inning. */
  isLast: boolean;
}

export type PlayByPlayRow =
  | (Row<RowType.Drive> & Head & { drive: Drive })
  | (Row<RowType.DriveResult> & { scoreText: string; color?: string; textColor?: string })
  | (Row<RowType.DriveDetail> & { play: DrivePlay; firstPlay: boolean })
  | (Row<RowType.MarketGroup> & Omit<PlayMarketGroup, 'type'>)
  | (Row<RowType.Period> & Head & { period: Period })
  | (Row<RowType.PeriodTeamLogos> & { leftTeamLogo?: string; rightTeamLogo?: string })
  | (Row<RowType.PeriodDetail> & { play: PeriodPlay })
  | (Row<RowType.Inning> & Head & { inning: Inning })
  | (Row<RowType.HalfInning> & Head & { halfInning: HalfInning })
  | (Row<RowType.Header> & Entry & { title?: string; pitchCount?: number })
  | (Row<RowType.Update> & Entry & { title?: string })
  | (Row<RowType.Batter> & Head & Entry & { eventRow: AtBatRecord; isAtBat: boolean })
  | Row<RowType.PitchDetailHeadings>
  | (Row<RowType.PitchDetail> & { play: PitchRecord; isLastRow: boolean; isLastPlay: boolean })
  | (Row<RowType.BatMarketsHeading> & Head & { title: string })
  | (Row<RowType.BatMarkets> & Entry & { tabs: readonly UpcomingBatter[] })
  | (Row<RowType.PitcherSub> & Entry & { title?: string; pitcherInImage?: string; pitcherOutImage?: string })
  | Row<RowType.Loading>
  | Row<RowType.Spacer>;

/** The row of a kind. */
export type RowOf<Type extends RowType> = Extract<PlayByPlayRow, { type: Type }>;

/** What draws such a row takes. The list draws others with the same view, so the row's key isn't the view's. */
export interface RowView<Type extends RowType> {
  row: RowOf<Type>;
}
