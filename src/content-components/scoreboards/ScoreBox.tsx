import { ScoreStyling } from '#/design-system/sportsbook/constants/scoreStyling';
import type { SideProps } from '#/live/model/scoreRecord';
import { createGetOtherScore, createGetOwnScore } from '#/live/model/scoreSelectors';
import { useOwnSelector } from '#/store/useOwnSelector';
import { boxed, type ScoreCellStyles, SharedBox } from './SharedBox';

interface ScoreBoxProps extends SideProps {
  displayInBox?: boolean;
  noMargins?: boolean;
  styling?: ScoreStyling;
  testID?: string;
}

const plain = { fontVariation: 'bold', minWidth: 8 } as const;
const plainByStyling: Record<ScoreStyling, ScoreCellStyles> = {
  DEFAULT: { ...plain, fontSize: 'default' },
  MY_BETS: { ...plain, fontSize: 'smallcopy' },
};

const asText = (score: number | string | undefined) => (score == null ? undefined : String(score));

/** The score of one side. Both sides' cells are equally wide, so that a scoreboard stays in line. */
export function ScoreBox({
  eventId,
  homeOrAway,
  sportDetails,
  displayInBox = true,
  styling = ScoreStyling.DEFAULT,
  ...props
}: ScoreBoxProps) {
  const side = { eventId, homeOrAway, sportDetails };
  const score = asText(useOwnSelector(createGetOwnScore, side));
  const otherScore = asText(useOwnSelector(createGetOtherScore, side));
  if (score === undefined && otherScore === undefined) return null;
  return (
    <SharedBox
      value={score}
      otherValue={otherScore}
      styles={displayInBox ? boxed : plainByStyling[styling]}
      {...props}
    />
  );
}
