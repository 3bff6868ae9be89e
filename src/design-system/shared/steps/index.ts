export { getStepBarBorderRadius, STEP_POSITION } from './stepPosition';
export { Step } from './Step';
export { StepTracker } from './StepTracker';
