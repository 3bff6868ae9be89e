/*
 * Draws a small table with a heading for each of three markets and a row for each team, away above
 * home. The column order is written twice, in the headings and in RecordAgainstRow, as spread,
 * moneyline, total; both have to change together. Names and records come separately: the first
 * name is paired with awayTeamId and the second with homeTeamId, so teamNames must hold the away
 * team first.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RecordAgainst as TeamRecord } from '#/services/documents/couponStats';
import type { TeamIds } from '../model/statistics/couponStats';
import { generateTeamCode, type TeamNames } from './spreadPies';
import { COUPON_STATS_HEIGHT } from './StatsPies';

/**
 * Width of the name cell and also the left padding of the headings, which keeps each heading above
 * its column.
 */
const NAME_WIDTH = 30;

function RecordAgainstHeader({ children }: { children: string }) {
  return (
    <Text fill textAlign="center" fontSize="tinycopy" fontVariation="condensed" color="subCopy" numberOfLines={1}>
      {children}
    </Text>
  );
}

/**
 * A team without a record gets an empty one, so its row stays and shows three dashes. Just null
 * and undefined become a dash; other values are printed as they come.
 */
const RecordAgainstRow = ({ name, record = {} }: { name: string; record?: TeamRecord }) => (
  <Row alignChildren="center">
    <Text width={NAME_WIDTH} fontSize="smallcopy" fontVariation="bold" numberOfLines={1}>
      {name}
    </Text>
    {([record.spread, record.moneyline, record.total] as const).map((games, column) => (
      <Text key={column} fill textAlign="center" fontSize="smallcopy">
        {games ?? '-'}
      </Text>
    ))}
  </Row>
);

interface RecordAgainstProps {
  teamIds: TeamIds;
  /**
   * Keyed by team id. An id that isn't in it reads as undefined, which the default in
   * RecordAgainstRow takes up.
   */
  selections: Readonly<Record<string, TeamRecord>>;
  teamNames: TeamNames;
}

/** Games won and lost by the odds of each main market. */
export function RecordAgainst({ teamIds, selections, teamNames }: RecordAgainstProps) {
  // Reads a whole branch of texts at once. Here spread, moneyline and total are groups of texts,
  // not results; their abbr is both the heading and its React key, so the three must differ.
  const { recordAgainstTitle, spread, moneyline, total } = QVLocalisedString('statsAndInsights');
  const { firstRunnerNameAbbr, firstRunnerName, secondRunnerNameAbbr, secondRunnerName } = teamNames;
  return (
    <Column
      height={COUPON_STATS_HEIGHT}
      padding="smaller"
      contentDistribution="space-between"
      backgroundColor="cardHighlight"
      borderRadius={4}
    >
      <Text fontSize="tinycopy" fontVariation="condensed" textAlign="center">
        {recordAgainstTitle}
      </Text>
      <Row paddingLeft={NAME_WIDTH}>
        {[spread, moneyline, total].map(({ abbr }) => (
          <RecordAgainstHeader key={abbr}>{abbr}</RecordAgainstHeader>
        ))}
      </Row>
      <RecordAgainstRow
        name={generateTeamCode(firstRunnerNameAbbr, firstRunnerName)}
        record={selections[teamIds.awayTeamId]}
      />
      <RecordAgainstRow
        name={generateTeamCode(secondRunnerNameAbbr, secondRunnerName)}
        record={selections[teamIds.homeTeamId]}
      />
    </Column>
  );
}
