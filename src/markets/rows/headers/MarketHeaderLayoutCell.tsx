import { useState } from 'react';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { DisplayMarketHeaderTitle } from '../../model/layout/displayOptions';
import { EventSeparatorType } from '../../model/layout/eventNames';
import {
  MARKET_HEADER_HEIGHT,
  MarketLayoutTypes,
  PartialMarketLayoutTypes,
  SELECTION_WIDTH,
} from '../../model/layout/layoutKinds';
import type { MarketHeaderLayout } from '../../model/layout/layoutRecords';
import {
  createGetCompetitorsWithEventNameFallback,
  createGetMarketLayoutHeaderTitle,
  getMarketLayoutSeparatorType,
} from '../../model/selectors/eventTitles';
import { ColumnLabels, HeaderFrame } from './headerParts';

interface HeaderProps {
  layoutProps: MarketHeaderLayout;
  displayMarketHeaderTitle: DisplayMarketHeaderTitle;
  showBottomBorder?: boolean;
}

/** Over and under side by side. */
export const EXTERNAL_DOUBLE_SELECTION_COLUMN = SELECTION_WIDTH + 12 + SELECTION_WIDTH;
const HEAD_TO_HEAD_SELECTION_WIDTH = 80;

const labelsOf = (...keys: ('home' | 'tie' | 'draw' | 'away' | 'boxing1' | 'boxingTie' | 'boxing2')[]) =>
  keys.map((key) => QVLocalisedString(`markets.marketLayout.${key}`));
const labelsBySport: Readonly<Record<number, () => string[]>> = {
  [EventTypeId.BOXING]: () => labelsOf('boxing1', 'boxingTie', 'boxing2'),
  [EventTypeId.CRICKET]: () => labelsOf('home', 'draw', 'away'),
};

function useTitle({ layoutProps, displayMarketHeaderTitle }: HeaderProps) {
  const [getTitle] = useState(createGetMarketLayoutHeaderTitle);
  return useStateSelector((state) =>
    displayMarketHeaderTitle.shouldDisplayHeaderTitle ? getTitle(state.cache.cmsContent, layoutProps) : undefined,
  );
}

const useSport = ({ eventId, eventTypeId }: MarketHeaderLayout) =>
  useStateSelector((state) => getEventCMSContent(state, { eventId })?.eventTypeId ?? eventTypeId);

export function ExternalTriplesMarketHeaderLayout(props: HeaderProps) {
  const { layoutProps, showBottomBorder } = props;
  const { eventId, type, columns = [] } = layoutProps;
  const separator = useStateSelector((state) => getMarketLayoutSeparatorType(state, { eventId }));
  const ofSport = labelsBySport[useSport(layoutProps) ?? 0]?.();
  const homeTieAway = labelsOf('home', 'tie', 'away');
  const inOrder = separator === EventSeparatorType.AT ? homeTieAway.reverse() : homeTieAway;
  const labels = type === MarketLayoutTypes.WinTieWin ? (ofSport ?? inOrder) : columns;
  return (
    <HeaderFrame
      // Named by its competition or event only: a market of three columns has no name of its own here.
      marketTitle={useTitle({ ...props, layoutProps: { ...layoutProps, marketName: undefined } })}
      showBottomBorder={showBottomBorder}
      labelsWidth="60%"
      labels={<ColumnLabels labels={labels} />}
    />
  );
}

function useHeadToHeadLabel(layoutProps: MarketHeaderLayout) {
  const sport = useSport(layoutProps);
  if (sport === EventTypeId.RUGBY_UNION) return QVLocalisedString('markets.marketLayout.spread');
  return sport === EventTypeId.AUSTRALIAN_RULES ? QVLocalisedString('markets.marketLayout.moneyline') : undefined;
}

export function HeadToHeadMarketHeaderLayout(props: HeaderProps) {
  const marketTitle = useTitle(props);
  const label = useHeadToHeadLabel(props.layoutProps);
  if (!marketTitle && !label) return null;
  return (
    <HeaderFrame
      marketTitle={marketTitle}
      showBottomBorder={props.showBottomBorder}
      labelsWidth={HEAD_TO_HEAD_SELECTION_WIDTH}
      labels={label && <ColumnLabels labels={[label]} />}
    />
  );
}

/** Only the names of the columns, each over as wide a column. */
export const InternalTriplesMarketHeaderLayout = ({
  columnLabels = [],
  showBottomBorder,
}: Pick<MarketHeaderLayout, 'columnLabels'> & { showBottomBorder?: boolean }) => (
  <Column
    height={MARKET_HEADER_HEIGHT}
    paddingX="screenEdge"
    backgroundColor="cardHighlight"
    borderBottomColor="internal"
    borderBottomWidth={showBottomBorder ? 1 : 0}
    accessible
    accessibilityRole="header"
    accessibilityLabel={columnLabels.join(', ')}
  >
    <Row fill accessibilityHideChildren>
      <ColumnLabels labels={columnLabels} />
    </Row>
  </Column>
);

const noMarkets: readonly string[] = [];

export function InternalDoublesMarketHeaderLayout({
  layoutProps,
  displayMarketHeaderTitle,
  showBottomBorder,
}: HeaderProps) {
  const { eventId, marketName, columnLabels } = layoutProps;
  const [getCompetitors] = useState(createGetCompetitorsWithEventNameFallback);
  const [selectMarketIds] = useState(() => {
    let last = noMarkets;
    return (id: string | undefined) => (id === last[0] ? last : (last = id ? [id] : noMarkets));
  });
  const primaryMarketId = useStateSelector((state) => getEventCMSContent(state, { eventId })?.primaryMarketId);
  const competitors = useStateSelector((state) =>
    getCompetitors(state, { marketIds: selectMarketIds(primaryMarketId), eventId }),
  );
  const nameOf = (side: 'HOME' | 'AWAY') => competitors.find(({ homeOrAway }) => homeOrAway === side)?.name;
  const labels = columnLabels ?? [
    nameOf('HOME') ?? QVLocalisedString('markets.marketLayout.home'),
    nameOf('AWAY') ?? QVLocalisedString('markets.marketLayout.away'),
  ];
  const hasTitle = displayMarketHeaderTitle.shouldDisplayHeaderTitle && Boolean(marketName);
  return (
    <>
      {hasTitle && <HeaderFrame marketTitle={marketName} showBottomBorder={showBottomBorder} labelsWidth={0} />}
      <InternalTriplesMarketHeaderLayout columnLabels={labels} showBottomBorder={showBottomBorder} />
    </>
  );
}

export function ExternalDoubleMarketHeaderLayout(props: HeaderProps) {
  const { layoutProps, displayMarketHeaderTitle, showBottomBorder } = props;
  const ofCompetition = useTitle({ ...props, layoutProps: { ...layoutProps, eventId: undefined } });
  const marketName = displayMarketHeaderTitle.shouldDisplayHeaderTitle ? layoutProps.marketName : undefined;
  return (
    <HeaderFrame
      marketTitle={marketName || ofCompetition}
      showBottomBorder={showBottomBorder}
      labelsWidth={EXTERNAL_DOUBLE_SELECTION_COLUMN}
      labels={<ColumnLabels labels={layoutProps.columnLabels ?? []} />}
    />
  );
}

/** The row above a market: which one it is and what its columns are. */
export function MarketHeaderLayoutCell(props: HeaderProps) {
  const { layoutProps, showBottomBorder } = props;
  switch (layoutProps.type) {
    case MarketLayoutTypes.InternalDoubles:
      return <InternalDoublesMarketHeaderLayout {...props} />;
    case MarketLayoutTypes.InternalTriples:
      return (
        <InternalTriplesMarketHeaderLayout
          columnLabels={layoutProps.columnLabels}
          showBottomBorder={showBottomBorder}
        />
      );
    case MarketLayoutTypes.WinTieWin:
    case MarketLayoutTypes.ExternalTriples:
    case MarketLayoutTypes.Gamelines:
      return <ExternalTriplesMarketHeaderLayout {...props} />;
    case MarketLayoutTypes.HeadToHead:
    case PartialMarketLayoutTypes.SingleSelection:
      return <HeadToHeadMarketHeaderLayout {...props} />;
    case MarketLayoutTypes.ExternalDoubles:
      return <ExternalDoubleMarketHeaderLayout {...props} />;
    default:
      return <Column />;
  }
}
