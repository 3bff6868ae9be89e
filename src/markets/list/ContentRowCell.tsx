/*
 * Maps a row of a content list to the cell that draws it, by the row's type. The settings travel
 * along with the row and supply layout options, blurb texts and the expansion state of headers. A
 * container row leads back here for its nested rows, and types without a case of their own go to
 * the list's drawFeatureRow.
 */
import { SpacerCell } from '#/design-system/shared/lists/SpacerCell';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { DisplayFullScreenWebMarketBottomBorder } from '../model/layout/displayOptions';
import type { ContentRow, MarketBlurbRow } from '../model/rows/contentRows';
import { CouponHeader } from '../rows/headers/CouponHeader';
import { LoadingCell } from '../rows/LoadingCell';
import { MarketBlurbCell } from '../rows/headers/MarketBlurbCell';
import { MarketToggleAll } from '../rows/footers/MarketToggleAll';
import { CardSectionTitle, EmptySectionCell } from '../rows/headers/headerParts';
import { MarketHeaderLayoutCell } from '../rows/headers/MarketHeaderLayoutCell';
import { MarketNameCell } from '../rows/headers/MarketNameCell';
import { MarketLayoutCell } from '../rows/MarketLayoutCell';
import type { ContentListSettings } from './contentListSettings';
import { MarketContainer } from './MarketContainer';

const Kinds = EventContentDisplayTypes;

export interface RowProps<Row> {
  row: Row;
  settings: ContentListSettings;
  /** Nothing follows it in its card. */
  isLast?: boolean;
}

function BlurbCell({ row, settings }: RowProps<MarketBlurbRow>) {
  const { layoutConfig, marketBlurbs } = settings;
  const { marketId, competitionId, marketTypes, marketName } = row;
  // Without the blurbs there is nothing to look the text up in, so the row draws nothing.
  if (!marketBlurbs) return null;
  return (
    <MarketBlurbCell
      blurb={layoutConfig.getBlurbText(marketBlurbs, { marketId, competitionId, marketTypes })}
      marketName={marketName}
      backgroundColor={layoutConfig.blurbBackgroundColor}
    />
  );
}

/** Draws one row of a content list. */
export function ContentRowCell({ row, settings, isLast = false }: RowProps<ContentRow>) {
  const { layoutConfig, isHeaderIdExpanded, toggleHeaderIdExpansion } = settings;
  switch (row.type) {
    // The settings are spread first, so the row's own layoutProps win over a setting of the same
    // name.
    case Kinds.Market:
      return <MarketLayoutCell {...settings} layoutProps={row.layoutProps} />;
    case Kinds.MarketHeader:
      return (
        <MarketHeaderLayoutCell
          layoutProps={row.layoutProps}
          displayMarketHeaderTitle={layoutConfig.displayMarketHeaderTitle}
          showBottomBorder={layoutConfig.displayBottomBorder !== DisplayFullScreenWebMarketBottomBorder.HideCompletely}
        />
      );
    // Of the cells drawn here, only this one is told whether it is the last in its card.
    case Kinds.MarketToggleAll:
      return <MarketToggleAll {...settings} layout={row.layoutProps} isLastElement={isLast} />;
    case Kinds.MarketBlurb:
      return <BlurbCell row={row} settings={settings} />;
    // With collapsedBottomBorderOnly the border shows only while the group is closed; without it,
    // the border shows in both states.
    case Kinds.CouponHeader:
      return (
        <CouponHeader
          {...row}
          isExpanded={isHeaderIdExpanded(row.couponGroupId)}
          onClick={toggleHeaderIdExpansion}
          showBottomBorder={!row.collapsedBottomBorderOnly || !isHeaderIdExpanded(row.couponGroupId)}
          displayMarketHeaderTitle={layoutConfig.displayMarketHeaderTitle}
        />
      );
    // The container draws its rows through this same component, with the settings it passes for a
    // column in place of the list's. Nested rows are given no isLast, so it is false for them.
    case Kinds.MarketContainer:
      return (
        <MarketContainer
          row={row}
          settings={settings}
          sharedRenderer={(item, columnSettings) => <ContentRowCell row={item} settings={columnSettings} />}
        />
      );
    case Kinds.PlaceHolderMarket:
    case Kinds.UnresolvedMarketName:
      return <LoadingCell />;
    case Kinds.Spacer:
      return <SpacerCell />;
    case Kinds.CardSectionTitle:
      return <CardSectionTitle title={row.title} />;
    case Kinds.EmptySection:
      return <EmptySectionCell title={row.title ?? ''} />;
    // Expansion is looked up by row.id here and by couponGroupId for coupon headers, through the
    // same function, so equal ids would count as open together.
    case Kinds.MarketName:
      return (
        <MarketNameCell
          {...row}
          isExpanded={isHeaderIdExpanded(row.id)}
          onClick={toggleHeaderIdExpansion}
          showBottomBorder={layoutConfig.displayBottomBorder !== DisplayFullScreenWebMarketBottomBorder.HideCompletely}
          isSubtitleRequired={layoutConfig.hasMarketNameCellSubtitle}
          hideSGPIcon={layoutConfig.hideSGPIcon}
          module={settings.module}
          getRewardAnnotationCopyFromRestrictions={settings.getRewardAnnotationCopyFromRestrictions}
        />
      );
    // Answered here with null, so that a pill row doesn't reach drawFeatureRow.
    case Kinds.Pill:
      return null;
    // drawFeatureRow is optional and may itself give nothing; both cases end as null, which React
    // accepts as an empty cell.
    default:
      return settings.drawFeatureRow?.(row, settings) ?? null;
  }
}
