import { ModuleNames } from '#/analytics';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { SkeletonAnimatableView } from '#/design-system/shared/small/SkeletonAnimatableView';
import { MarketGroup } from '../../widgets/MarketGroup';
import { RowType } from '../data/vocabulary';
import type { PlayByPlayRow, RowOf } from '../rows/rowRecords';
import { BatMarkets, BatMarketsAccordion } from './batMarkets';
import { DriveAccordion, DriveDetail, DriveResult } from './drives';
import { BatterAccordion, HalfInningAccordion, InningAccordion, PitcherSub, PitchPlayer, Update } from './innings';
import { PeriodAccordion, PeriodDetail, PeriodTeamLogos } from './periods';
import { PitchDetail, PitchDetailHeadings } from './pitches';

const marketMargins = { marginLeft: 'screenEdge', marginRight: 'screenEdge', marginBottom: 'siblingSpace' } as const;

const Markets = ({ markets, showHeader, selectionColumns }: RowOf<RowType.MarketGroup>) => (
  <Column backgroundColor="content">
    <MarketGroup
      markets={markets}
      showHeader={showHeader}
      selectionColumns={selectionColumns}
      selectionSource={ModuleNames.PLAY_BY_PLAY_MODAL}
      containerStyles={marketMargins}
    />
  </Column>
);

/** Plays that are still on their way. */
const Loading = ({ size }: { size: number }) => (
  <Column
    minHeight={size}
    paddingX="screenEdge"
    paddingY="small"
    backgroundColor="content"
    accessibilityLabel="Loading"
    role="progressbar"
  >
    <SkeletonAnimatableView>
      <Box height={size} borderRadius={4} backgroundColor="skeletonContent" />
    </SkeletonAnimatableView>
  </Column>
);

export function renderPlayByPlayRow(row: PlayByPlayRow) {
  switch (row.type) {
    case RowType.Drive:
      return <DriveAccordion {...row} />;
    case RowType.DriveResult:
      return <DriveResult {...row} />;
    case RowType.DriveDetail:
      return <DriveDetail {...row} />;
    case RowType.MarketGroup:
      return <Markets {...row} />;
    case RowType.Period:
      return <PeriodAccordion {...row} />;
    case RowType.PeriodTeamLogos:
      return <PeriodTeamLogos {...row} />;
    case RowType.PeriodDetail:
      return <PeriodDetail {...row} />;
    case RowType.Inning:
      return <InningAccordion {...row} />;
    case RowType.HalfInning:
      return <HalfInningAccordion {...row} />;
    case RowType.Header:
      return <PitchPlayer {...row} />;
    case RowType.Update:
      return <Update {...row} />;
    case RowType.Batter:
      return <BatterAccordion {...row} />;
    case RowType.PitchDetailHeadings:
      return <PitchDetailHeadings {...row} />;
    case RowType.PitchDetail:
      return <PitchDetail {...row} />;
    case RowType.BatMarketsHeading:
      return <BatMarketsAccordion {...row} />;
    case RowType.BatMarkets:
      return <BatMarkets {...row} />;
    case RowType.PitcherSub:
      return <PitcherSub {...row} />;
    case RowType.Loading:
      return <Loading size={row.size} />;
    case RowType.Spacer:
      return <Box height={row.size} />;
  }
}
