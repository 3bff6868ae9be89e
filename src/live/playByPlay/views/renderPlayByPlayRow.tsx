/*
 * Turns a row record of the play-by-play list into the element that draws it. The type field of
 * the record selects the view, and the record is handed on whole to most views, which take their
 * data and height from it. Market groups, loading rows and spacers are simple enough to be drawn
 * here; the other views come from the sibling modules.
 */
import { ModuleNames } from '#/analytics';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { MarketGroup } from '../../widgets/MarketGroup';
import { RowType } from '../data/vocabulary';
import type { PlayByPlayRow, RowView } from '../rows/rowRecords';
import { BatMarkets, BatMarketsAccordion } from './batMarkets';
import { DriveAccordion, DriveDetail, DriveResult } from './drives';
import { BatterAccordion, HalfInningAccordion, InningAccordion, PitcherSub, PitchPlayer, Update } from './innings';
import { PeriodAccordion, PeriodDetail, PeriodTeamLogos } from './periods';
import { PitchDetail, PitchDetailHeadings } from './pitches';

/**
 * The const assertion keeps the spacing names as literal types instead of widening them to string.
 */
const marketMargins = {
  marginLeft: 'screenEdgeHalf',
  marginRight: 'screenEdgeHalf',
  marginBottom: 'siblingSpace',
} as const;

/**
 * Passes ModuleNames.PLAY_BY_PLAY_MODAL as the source of the selections, so that bets picked here
 * are told apart from those picked in other places.
 */
const Markets = ({ row: { markets, showHeader, selectionColumns, size } }: RowView<RowType.MarketGroup>) => (
  <Column minHeight={size} backgroundColor="content">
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
      <SkeletonBar height={size} />
    </SkeletonAnimatableView>
  </Column>
);

/**
 * A plain function that calls no hooks itself, so it can be called for any row in any order. It
 * sets no key on the element; that is left to the caller.
 */
export function renderPlayByPlayRow(row: PlayByPlayRow) {
  // Each case narrows row to the record that its view expects. There is no default, so a type
  // added to RowType needs a case here, or the function returns undefined for it.
  switch (row.type) {
    case RowType.Drive:
      return <DriveAccordion row={row} />;
    case RowType.DriveResult:
      return <DriveResult row={row} />;
    case RowType.DriveDetail:
      return <DriveDetail row={row} />;
    case RowType.MarketGroup:
      return <Markets row={row} />;
    case RowType.Period:
      return <PeriodAccordion row={row} />;
    case RowType.PeriodTeamLogos:
      return <PeriodTeamLogos row={row} />;
    case RowType.PeriodDetail:
      return <PeriodDetail row={row} />;
    case RowType.Inning:
      return <InningAccordion row={row} />;
    case RowType.HalfInning:
      return <HalfInningAccordion row={row} />;
    // The names differ here: a Header row is drawn by PitchPlayer.
    case RowType.Header:
      return <PitchPlayer row={row} />;
    case RowType.Update:
      return <Update row={row} />;
    case RowType.Batter:
      return <BatterAccordion row={row} />;
    case RowType.PitchDetailHeadings:
      return <PitchDetailHeadings row={row} />;
    case RowType.PitchDetail:
      return <PitchDetail row={row} />;
    case RowType.BatMarketsHeading:
      return <BatMarketsAccordion row={row} />;
    case RowType.BatMarkets:
      return <BatMarkets row={row} />;
    case RowType.PitcherSub:
      return <PitcherSub row={row} />;
    // Needs nothing but the height, which sets both the row's minimum and the height of the
    // skeleton bar.
    case RowType.Loading:
      return <Loading size={row.size} />;
    // An exact height, not a minimum, since the box has no content that could make it grow.
    case RowType.Spacer:
      return <Box height={row.size} />;
  }
}
