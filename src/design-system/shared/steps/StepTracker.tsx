import { Row } from '../../sportsbook/layout/Row';
import { Step } from './Step';
import { STEP_POSITION } from './stepPosition';

export interface StepRecord {
  stepId: string;
  label: string;
  /** From 0 to 1. */
  percentageCompleted: number;
}

function positionOf(index: number, lastIndex: number) {
  if (index === 0) return STEP_POSITION.FIRST;
  return index === lastIndex ? STEP_POSITION.LAST : STEP_POSITION.MIDDLE;
}

/** How far a customer has come with a goal of several steps. */
export function StepTracker({ steps = [] }: { steps?: readonly StepRecord[] }) {
  return (
    <Row fill>
      {steps.map((step, index) => (
        <Step key={step.stepId} {...step} stepBarIndex={positionOf(index, steps.length - 1)} />
      ))}
    </Row>
  );
}
