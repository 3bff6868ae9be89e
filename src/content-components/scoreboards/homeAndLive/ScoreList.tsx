import { Box, Flex, LabelText } from '#/design-system/talvora';
import { IndividualScore } from './IndividualScore';
import type { RunnerDetails, Score } from '../../marketDetails/runnerDetails';

const DIGIT_WIDTH = 9;
const SCORE_PADDING = 8;

/** All current scores of a market are as wide as the longest of them: the scores of its rows stand in columns. */
export function getCurrentScoreWidth(runnerDetailsList: readonly RunnerDetails[]) {
  const lengths = runnerDetailsList.map(({ scoreList }) => String(scoreList?.at(-1) || '').length);
  return Math.max(1, ...lengths) * DIGIT_WIDTH + SCORE_PADDING;
}

const PERIOD_WIDTH = 20;
const SCORE_MARGIN = 12;

/** What the scores of a row take of its width. */
export const getScoresWidth = (scoreList: readonly Score[] = [], currentScoreWidth: number) =>
  scoreList.length === 0 ? 0 : (scoreList.length - 1) * PERIOD_WIDTH + currentScoreWidth + SCORE_MARGIN;

interface ScoreListProps {
  scoreList: readonly Score[];
  currentScoreWidth?: number;
  showCurrentScore?: boolean;
}

/** The scores of the periods, then the current score. */
export function ScoreList({ scoreList, currentScoreWidth, showCurrentScore = true }: ScoreListProps) {
  const last = scoreList.length - 1;
  const currentScore = scoreList[last];
  return (
    <Flex align="center">
      {scoreList.slice(0, last).map((score, period) => (
        <Flex key={`finished-score-${period}`} minWidth={18} height={18} ml="space05" align="center" justify="center">
          <LabelText color="contentDefault">{score}</LabelText>
        </Flex>
      ))}
      {showCurrentScore && currentScore !== undefined && (
        <Box ml="space1" alignItems="center" testID={`current-score-${last}`}>
          <IndividualScore score={currentScore} width={currentScoreWidth || 'auto'} />
        </Box>
      )}
    </Flex>
  );
}
