/*
 * Draws one part of a step tracker: a track with a filled bar on it and a one-line label below.
 */
import { Column } from '../../sportsbook/layout/Column';
import { Text } from '../../sportsbook/text/Text';
import { getStepBarBorderRadius, STEP_POSITION } from './stepPosition';

interface StepProps {
  label: string;
  /** From 0 to 1. */
  percentageCompleted: number;
  stepBarIndex: STEP_POSITION;
  stepId?: string;
}

export function Step({ label, percentageCompleted, stepBarIndex }: StepProps) {
  // Track and filled bar share these corners, so that the fill follows the track's shape.
  const ends = getStepBarBorderRadius(stepBarIndex);
  // A share of 0.25 becomes a width of "25%". The last step has no gap to its right, since no
  // other follows.
  return (
    <Column fill alignChildren="center" paddingRight={stepBarIndex === STEP_POSITION.LAST ? 0 : 'smaller'}>
      <Column width="100%" height={4} backgroundColor="switchOff" {...ends}>
        <Column width={`${percentageCompleted * 100}%`} height={4} backgroundColor="primary" {...ends} />
      </Column>
      <Text
        marginTop="smaller"
        maxWidth="100%"
        fontSize="tinycopy"
        textAlign="center"
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {label}
      </Text>
    </Column>
  );
}
