/*
 * Draws a bordered cell with a single score, given as a number or as text. It fills the width it
 * is given unless told otherwise, but never gets narrower than the exported minimum.
 */
import { Box, LabelText } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';

export const INDIVIDUAL_SCORE_MIN_WIDTH = 20;

interface IndividualScoreProps extends Pick<BoxProps, 'width' | 'height'> {
  score: number | string;
}

/** One cell of a line of scores; empty, and as high, while there is no score. */
export function IndividualScore({ score, width = '100%', height }: IndividualScoreProps) {
  // Zero is a score and is shown, so a plain truth test wouldn't do. NaN and text of nothing but
  // spaces count as no score.
  const isKnown = typeof score === 'number' ? !Number.isNaN(score) : score.trim() !== '';
  return (
    <Box
      width={width}
      height={height}
      minWidth={INDIVIDUAL_SCORE_MIN_WIDTH}
      bg="backgroundLayer"
      borderRadius="borderRadiusDefault"
      borderWidth="borderWidth010"
      borderStyle="solid"
      borderColor="borderSubtle"
      px="space1"
      py="space05"
      alignItems="center"
      justifyContent="center"
      testID="individual-score"
    >
      <LabelText letterSpacing={0} textAlign="center" color="contentStrong" testID="individual-score-body-text">
        {isKnown ? score : ' '}
      </LabelText>
    </Box>
  );
}
