/*
 * Draws a table of scores column by column: first the teams' names, then a column of squares for
 * each entry of `columns`. Names and figures are separate stacks, which form rows only because
 * both go through `teams` in the same order and share one line height. The names have no header,
 * so the outer row aligns its children at the end to bring them level with the figures.
 */
import { roomForText } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BoardTeam } from './scores/boardTeams';
import type { ScoreColumn } from './scores/scoreTable';

const ROW_HEIGHT = 18;
const CELL_WIDTH = 24;
/** Room for three figures. */
const TOTAL_WIDTH = roomForText(28);

interface ScoreSquareProps {
  value: string | number | undefined;
  isHeader?: boolean;
  isTotal?: boolean;
  testID?: string;
}

const ScoreSquare = ({ value, isHeader = false, isTotal = false, testID }: ScoreSquareProps) => (
  <Text
    width={isTotal ? TOTAL_WIDTH : CELL_WIDTH}
    lineHeight={ROW_HEIGHT}
    textAlign="center"
    numberOfLines={1}
    fontSize={isHeader ? 'smallcopy' : 'default'}
    fontVariation={isTotal ? '700' : '400'}
    color={isHeader ? 'disabledContentScoreboard' : 'contentOnDark'}
    testID={testID}
  >
    {value}
  </Text>
);

interface ScoreTableProps {
  /**
   * The total has to come last, and titles have to differ, as they serve as keys. With more than
   * eight columns, total included, names give way to abbreviations: nine innings and their total
   * make ten.
   */
  columns: readonly ScoreColumn[];
  /** The one on the left of the board stands above. */
  teams: readonly BoardTeam[];
}

/** The score of each period. */
export const ScoreTable = ({ columns, teams }: ScoreTableProps) => (
  <Row width="100%" alignChildren="end">
    <Column fill>
      {teams.map(({ teamSide, shortName, abbrName, name }) => (
        <Text key={teamSide} lineHeight={ROW_HEIGHT} color="contentOnDark" numberOfLines={1} accessibilityLabel={name}>
          {columns.length > 8 ? (abbrName ?? name) : (shortName ?? name)}
        </Text>
      ))}
    </Column>
    {columns.map(({ title, figures }, index) => {
      // Known by its place alone, not by its title. A figure of 0 is shown as 0; only a missing
      // one becomes a dash.
      const isTotal = index === columns.length - 1;
      return (
        <Column key={title}>
          <ScoreSquare value={title} isHeader isTotal={isTotal} />
          {teams.map(({ teamSide }) => (
            <ScoreSquare
              key={teamSide}
              value={figures[teamSide] ?? '-'}
              isTotal={isTotal}
              testID={`period-${title}-${teamSide}`}
            />
          ))}
        </Column>
      );
    })}
  </Row>
);
