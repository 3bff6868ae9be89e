/*
 * Builds the board of a baseball game under way or just over. A status line with the bases and the
 * plate details stands on top; below it are three blocks side by side: the names, the innings and
 * the total runs. These blocks are laid out separately, so they read as rows only while all of
 * them put the away side first and keep matching heights.
 */
import { ScoreStyling } from '#/design-system/sportsbook/constants/scoreStyling';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { CompetitorStyle } from '#/live/model/liveVocabulary';
import { ScoreBox } from '../ScoreBox';
import { BaseballBases } from '../bases/BaseballBases';
import { BaseballPlateDetails } from '../bases/BaseballPlateDetails';
import { LiveLine } from './LiveLine';
import { BaseballInnings, INNINGS_HEIGHT } from './ScoreDetailsBaseball';
import type { SportScoreboardProps } from './SportScoreboard';
import { TwoCompetitors } from './TwoCompetitors';

/** What lists reserve for a baseball game. */
export const SCOREBOARD_BASEBALL_HEIGHT_DEFAULT = 81;
/**
 * Both heights are used below as the board's minimum height, so a change here also changes what is
 * drawn.
 */
export const SCOREBOARD_BASEBALL_HEIGHT_MY_BETS = 73;

/** A baseball game that has begun: every inning of both sides, then the runs. */
export function ScoreboardBaseball(props: SportScoreboardProps & { isEventFinished: boolean }) {
  const { eventId, sportDetails, competitors, marketIds, isMyBetsScoreboard = false, isEventFinished, testID } = props;
  // The identity of the game, spread into each part that looks up its own live figures.
  const game = { eventId, sportDetails };
  const styling = isMyBetsScoreboard ? ScoreStyling.MY_BETS : ScoreStyling.DEFAULT;
  // The innings stand with the visitors above.
  const awayFirst = competitors.toSorted((first, second) => first.homeOrAway.localeCompare(second.homeOrAway));
  // "AWAY" sorts before "HOME", and toSorted makes a new array, so the caller's order is
  // untouched. The names and the totals both go through this sorted list. The names are drawn with
  // hideScores, since the totals have a column of their own after the innings, with the innings'
  // height as its minimum.
  return (
    <Column
      paddingX={isMyBetsScoreboard ? 0 : 'screenEdge'}
      paddingY={isMyBetsScoreboard ? 0 : 'smaller'}
      contentPosition="center"
      gap="smallest"
      minHeight={isMyBetsScoreboard ? SCOREBOARD_BASEBALL_HEIGHT_MY_BETS : SCOREBOARD_BASEBALL_HEIGHT_DEFAULT}
      testID={testID}
    >
      <LiveLine {...game} isEventFinished={isEventFinished}>
        <BaseballBases {...game} />
        <BaseballPlateDetails {...game} isOnCoupon />
      </LiveLine>
      <Row alignChildren="center">
        <TwoCompetitors
          {...game}
          competitors={awayFirst}
          marketIds={marketIds}
          inPlay={props.inPlay}
          isInPostInplayPeriod={props.isInPostInplayPeriod}
          style={isMyBetsScoreboard ? CompetitorStyle.BET_SCOREBOARD : CompetitorStyle.COMPACT}
          hideScores
          isScoreBoard
          testID={testID}
        />
        <BaseballInnings {...game} isMyBetsScoreboard={isMyBetsScoreboard} />
        <Column minHeight={INNINGS_HEIGHT} contentDistribution="space-between">
          {awayFirst.map(({ homeOrAway }) => (
            <ScoreBox key={homeOrAway} {...game} homeOrAway={homeOrAway} displayInBox={false} styling={styling} />
          ))}
        </Column>
      </Row>
    </Column>
  );
}
