import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getMarkets } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { MARKET_HEADER_HEIGHT, SELECTION_WIDTH } from '../../model/layout/layoutKinds';
import type { ScorerLayout } from '../../model/layout/layoutRecords';
import type { BodyProps } from './bodyTypes';
import { MarketBody, PriceCell, RunnerLine, useMarketDetails } from './LinePieces';

/** Players in lines, one column for each way to score: first, last, any time. */
export function ScorerMarketLayout(props: BodyProps<ScorerLayout>) {
  const { layout, isShowingAll } = props;
  const { columns, rows, entitiesLimit, eventId } = layout;
  const markets = useStateSelector(getMarkets);
  const marketId = columns[0]?.marketId ?? '';
  const { competitionName } = useMarketDetails(marketId);
  const isOffered = (column: string, selectionId: number) =>
    markets[column]?.runners?.some((runner) => runner.selectionId === selectionId);
  return (
    <Column>
      <Row
        height={MARKET_HEADER_HEIGHT}
        paddingX="screenEdge"
        backgroundColor="cardHighlight"
        alignChildren="center"
        contentPosition="end"
        gap="siblingSpace"
      >
        {columns.map(({ marketId: id, title }) => (
          <Text
            key={id}
            width={SELECTION_WIDTH}
            textAlign="center"
            fontSize="tinycopy"
            color="subCopy"
            numberOfLines={2}
          >
            {title ?? markets[id]?.marketName ?? ''}
          </Text>
        ))}
      </Row>
      <MarketBody {...props} marketId={marketId} eventId={eventId}>
        {(isShowingAll ? rows : rows.slice(0, entitiesLimit)).map((row) => (
          <RunnerLine
            key={row.selectionId}
            marketId={marketId}
            eventId={eventId}
            competitionName={competitionName}
            runner={{ ...row, isPlayerSelection: true }}
            logos={row}
            columns={columns.length}
          >
            {columns.map((column) => (
              <PriceCell
                key={column.marketId}
                marketId={column.marketId}
                selectionId={isOffered(column.marketId, row.selectionId) ? row.selectionId : undefined}
                label={[row.runnerName, column.title].filter(Boolean).join(', ')}
              />
            ))}
          </RunnerLine>
        ))}
      </MarketBody>
    </Column>
  );
}
