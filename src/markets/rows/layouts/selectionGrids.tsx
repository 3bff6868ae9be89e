import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { DEFAULT_ROW_HEIGHT, MAX_ENTITIES_LIMIT, MarketLayoutTypes } from '../../model/layout/layoutKinds';
import type { HandicapCell, InternalDoublesLayout, InternalTriplesLayout } from '../../model/layout/layoutRecords';
import { shouldShowMore } from '../../model/layout/toggleAllRows';
import { ShowAllOfMarket } from '../footers/MarketToggleAll';
import type { BodyProps, HeightInput } from './bodyTypes';
import { MarketBody, PriceCell } from './LinePieces';
import { getNumberOfSelectionsOrRows, heightOfFooter, heightOfLines, ROW_HEIGHT, ROW_SPACING } from './measures';

// One market in columns: handicaps by team, scores by winner.

type GridLayout = InternalDoublesLayout | InternalTriplesLayout;

const columnNames = (isThree: boolean) => (isThree ? ['home', 'draw', 'away'] : ['home', 'away']);

/** Columns name the winner: "Bears 2-1" stands there as "2-1". */
const withoutTeam = (name: string) => /\d+ ?- ?\d+$/.exec(name)?.[0] ?? name;

/** "Bears + 1.5", "tie game 1 - 1": the sign apart, so that it is read out. */
export function createAccessibilityLabel(column: string, cell: Partial<HandicapCell>): string {
  const name = cell.runnerName ?? '';
  const score = (column === 'draw' ? withoutTeam(name) : name).replace('+', '+ ');
  if (column === 'draw') return QVLocalisedString('markets.internalTriples.draw', { score });
  return QVLocalisedString('markets.internalTriples.teamName', { team: cell.team ?? '', score });
}

const countRows = ({ layoutData, entitiesLimit = MAX_ENTITIES_LIMIT }: GridLayout, isShowingAll: boolean) =>
  getNumberOfSelectionsOrRows({
    isShowingAll,
    maxSelections: entitiesLimit,
    runnersLength: layoutData.maxColumnLength,
  });

const hasMoreRows = ({ layoutData, entitiesLimit = MAX_ENTITIES_LIMIT }: GridLayout, isShowingAll: boolean) =>
  !isShowingAll && shouldShowMore(layoutData.maxColumnLength, entitiesLimit);

export function SelectionGridMarketLayout(props: BodyProps<GridLayout>) {
  const { layout, isShowingAll } = props;
  const { marketId, layoutData, eventId } = layout;
  const columns = columnNames(layout.type === MarketLayoutTypes.InternalTriples && layout.layoutData.hasDrawColumn);
  const rows = layoutData.rowsData.slice(0, countRows(layout, isShowingAll));
  return (
    <MarketBody {...props} marketId={marketId} eventId={eventId}>
      {rows.map((row, index) => (
        <Row key={row.map((cell) => cell?.selectionId).join() || index} height={ROW_HEIGHT} gap="siblingSpace">
          {row.map((cell, column) => (
            <Column key={columns[column]} fill>
              {cell && (
                <PriceCell
                  marketId={marketId}
                  selectionId={cell.selectionId}
                  selectionName={withoutTeam(cell.runnerName)}
                  label={createAccessibilityLabel(columns[column] ?? '', cell)}
                  width="100%"
                />
              )}
            </Column>
          ))}
        </Row>
      ))}
      {hasMoreRows(layout, isShowingAll) && <ShowAllOfMarket {...props} isLastElement />}
    </MarketBody>
  );
}

export const calculateInternalTriplesLayoutRowHeight = ({
  layout,
  isShowingAll,
  hasDate,
  hasReward,
}: HeightInput<GridLayout>) =>
  heightOfLines(countRows(layout, isShowingAll)) +
  (hasMoreRows(layout, isShowingAll) ? DEFAULT_ROW_HEIGHT + ROW_SPACING : 0) +
  heightOfFooter(hasDate, hasReward) +
  1;
