/*
 * Draws any row of the list by its type. Two switches run in order: the first draws what stays
 * visible under a closed header and drops the rest, and the second draws the remaining kinds under
 * an open one. The rows for statistics and blurbs may still draw nothing, depending on settings
 * read by hooks. Selection rows without a component of their own share one, which picks scrolling,
 * centring and height from the row.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { SelectionRow, SelectionRowScrolling } from '#/event/quickBets/rows/SelectionRow';
import { ToggleMoreButton } from '#/markets/rows/parts/ToggleMoreButton';
import { MarketBlurbs } from '../headers/MarketBlurbs';
import { MarketHeader } from '../headers/MarketHeader';
import { MarketSuspendedBanner } from '../headers/MarketSuspendedBanner';
import { StatsBar } from '../headers/StatsBar';
import { useMLBStatsEnabled } from '../headers/useMLBStatsEnabled';
import { RowType } from '../model/quickBetsVocabulary';
import type { MarketBlurbsRow, QuickBetsRow, SelectionsRow, StatsBannerRow } from '../model/rowRecords';
import { SELECTION_ROW_MIN_HEIGHT, SELECTION_ROW_SCROLLING_MIN_HEIGHT } from '../model/rowSizes';
import { AnyByOneCompactRow } from './AnyByOneCompactRow';
import { SelectionGrid } from './SelectionGrid';
import { SelectionRowWithStepper } from './SelectionRowWithStepper';
import { SelectionRowWrapper } from './SelectionRowWrapper';

interface QuickBetsListRowProps {
  row: QuickBetsRow;
  /** Of its market, or of all that stand with it under one header. */
  isExpanded: boolean;
  toggleHeader: (key: string) => void;
}

/** With the statistics on, a player's card holds them itself. */
function StatsBanner({ row: { options, statsBar, size } }: { row: StatsBannerRow }) {
  // The hook stands first so that it's called on each render. Behind options it would be skipped
  // for some rows, which breaks React's rule that hooks run in a fixed order.
  const isOnCard = useMLBStatsEnabled() && options?.useNewPlayerHeader;
  if (isOnCard || !statsBar?.stats) return null;
  return (
    <Box minHeight={size} contentPosition="center" paddingX="screenEdge" paddingY="smaller" backgroundColor="content">
      <StatsBar statsBar={statsBar} />
    </Box>
  );
}

/** Without the flag the header has them. */
function BlurbsRow({ row: { marketBlurbs } }: { row: MarketBlurbsRow }) {
  const hasOwnRow = useFeatureFlag(Flag.NOKK_ENABLE_QUICK_BETS_NEW_MARKET_BLURBS);
  if (!hasOwnRow) return null;
  return (
    <Box paddingX="screenEdge" paddingBottom="siblingSpace" backgroundColor="content">
      <MarketBlurbs marketBlurbs={marketBlurbs} />
    </Box>
  );
}

function SelectionsInRow({ row }: { row: SelectionsRow }) {
  const { type, market, selections, isCompact } = row;
  const isScrolling = type === RowType.ScrollingSelectionRowWithLabel;
  // Only a plain row with one selection counts as a list and isn't centred. A lone selection in a
  // row with a label is still centred.
  const isList = type === RowType.SelectionRow && selections.length === 1;
  // JSX takes a name in lower case for a built-in element, hence the capital.
  const Selections = isScrolling ? SelectionRowScrolling : SelectionRow;
  return (
    <SelectionRowWrapper label={market.marketLabel} marketLabelLogo={market.marketLabelLogo} place={row}>
      <Box paddingX={isScrolling ? 0 : 'screenEdge'}>
        <Selections
          selections={selections}
          marketId={market.marketId}
          minHeight={isScrolling ? SELECTION_ROW_SCROLLING_MIN_HEIGHT : SELECTION_ROW_MIN_HEIGHT}
          centeredDisplay={!isList}
          compactDisplay={isCompact}
        />
      </Box>
    </SelectionRowWrapper>
  );
}

/** One row of the list, by its kind. What lies under a closed header draws nothing. */
export function QuickBetsListRow({ row, isExpanded, toggleHeader }: QuickBetsListRowProps) {
  // These three kinds come before the check of isExpanded: the header has to stay so that it can
  // be opened again, and the spacer keeps closed markets apart.
  switch (row.type) {
    case RowType.Spacer:
      return <Box height={row.size} />;
    case RowType.MarketHeader:
      return (
        <MarketHeader
          market={row.market}
          isExpanded={isExpanded}
          toggleExpanded={toggleHeader}
          showSGPTag={row.isSGPMarket}
        />
      );
    case RowType.MarketSuspendedBanner:
      return <MarketSuspendedBanner marketId={row.market.marketId} />;
    default:
      if (!isExpanded) return null;
  }
  switch (row.type) {
    case RowType.StatsBanner:
      return <StatsBanner row={row} />;
    case RowType.MarketBlurbs:
      return <BlurbsRow row={row} />;
    // Showing more selections is a state apart from the open header: label and action come from
    // the row, not from isExpanded and toggleHeader.
    case RowType.ShowMoreLessButton:
      return (
        <ToggleMoreButton
          label={QVLocalisedString(
            row.isShowMoreSelectionsExpanded ? 'markets.marketLayout.showLess' : 'markets.marketLayout.showMore',
          )}
          height={row.size}
          onPress={row.toggleExpanded}
        />
      );
    case RowType.AnyByOneCompact:
      return <AnyByOneCompactRow row={row} />;
    case RowType.SelectionRowWithLabelWithStepper:
      return <SelectionRowWithStepper row={row} />;
    case RowType.AnyByAnyGrid:
      return <SelectionGrid row={row} />;
    // SelectionRow and the two kinds with a label but no stepper end here. By now row is narrowed
    // to SelectionsRow, so a new record type of another shape fails the type check until it has
    // its own case.
    default:
      return <SelectionsInRow row={row} />;
  }
}
