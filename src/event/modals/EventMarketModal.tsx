import { isAndroidDevice } from '#/config/platform/platformChecks';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { EventList } from '#/markets/list/EventList';
import { DisplayEventDate } from '#/markets/model/layout/displayOptions';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import type { MarketLayout } from '#/markets/model/layout/layoutRecords';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { MarketBlurbCell } from '#/markets/rows/cells/MarketBlurbCell';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { EventContentDisplayTypes } from '#/services/documents/content';

interface EventMarketParams {
  layoutProps?: MarketLayout;
  marketBlurb?: readonly string[];
}

const settings = {
  layoutConfig: { ...defaultMarketLayoutDisplayConfig, displayWithDate: DisplayEventDate.NoDate },
  isHeaderIdExpanded: () => true,
  toggleHeaderIdExpansion: () => undefined,
  isMarketShowingAllSelections: () => true,
};

function rowsOf(layoutProps: MarketLayout): ContentRow[] {
  const header = 'headerDisplayProps' in layoutProps ? layoutProps.headerDisplayProps : undefined;
  const market: ContentRow = {
    type: EventContentDisplayTypes.Market,
    id: 'modal-market',
    parentItemId: 'modal',
    layoutProps,
  };
  return header ? [header, market] : [market];
}

/** All that a market has, over a page that shows its first lines. */
export default function EventMarketModal() {
  const { layoutProps, marketBlurb } = useScreenRouteParams<EventMarketParams>();
  const marketName = layoutProps?.marketName ?? '';
  const { goBackWithinSite } = useNavigation();
  return (
    <QVScreenBase safePaddingTop={isAndroidDevice}>
      <QVScreenBaseHeader>
        <ModalHeader title={marketName} closeButtonAction={goBackWithinSite} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <EventList
          rows={layoutProps ? rowsOf(layoutProps) : []}
          settings={settings}
          headerComponent={
            marketBlurb?.length ? (
              <MarketBlurbCell blurb={marketBlurb} marketName={marketName} backgroundColor="content" />
            ) : undefined
          }
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
