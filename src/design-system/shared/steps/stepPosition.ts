export enum STEP_POSITION {
  FIRST,
  MIDDLE,
  LAST,
}

const ROUND = 10;

/** The bar is round at its two ends only. */
export function getStepBarBorderRadius(position: STEP_POSITION) {
  const left = position === STEP_POSITION.FIRST ? ROUND : 0;
  const right = position === STEP_POSITION.LAST ? ROUND : 0;
  return {
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  };
}
