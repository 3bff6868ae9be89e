import type { GraphItem } from './graphItem';

const DIGITS = [1, 2, 3, 4, 5, 6, 8];

/** Takes away what a sum of fractions such as 0.1 + 0.2 leaves behind the last real digit. */
const tidy = (value: number) => Number(value.toPrecision(12));

/** The smallest round step with which so many rows reach from the lowest to the highest value, and where they start. */
function fitScale(lowest: number, highest: number, rowCount: number, isWhole: boolean) {
  const leastStep = (highest - lowest) / rowCount;
  let power = isWhole || leastStep === 0 ? 1 : 10 ** Math.floor(Math.log10(leastStep));
  for (;;) {
    for (const digit of DIGITS) {
      const step = digit * power;
      const lower = Math.floor(lowest / step) * step;
      if (lower + rowCount * step >= highest) return { lower, step };
    }
    power *= 10;
  }
}

/** The scale of a graph: the values of its rows from the top, its lower end, and where the line of the key value lies. */
export function calculateGraphValues(
  lineValue: number,
  graphItems: readonly Pick<GraphItem, 'value'>[] = [],
  axisValueCount: number,
  graphHeight: number,
  lineThickness: number,
) {
  const values = graphItems.map(({ value }) => value).filter(Number.isFinite);
  const known = [0, ...values, ...(Number.isFinite(lineValue) ? [lineValue] : [])];
  const isWhole = values.every(Number.isInteger);
  const { lower, step } = fitScale(Math.min(...known), Math.max(...known), axisValueCount, isWhole);

  const share = (lineValue - lower) / (axisValueCount * step);
  const lineTop = graphHeight * (1 - share) - lineThickness / 2;
  return {
    axisValues: Array.from({ length: axisValueCount }, (_, row) => tidy(lower + (axisValueCount - row) * step)),
    axisLowerRange: tidy(lower),
    keyValueLineYPosition: Math.min(Math.max(0, lineTop), graphHeight - lineThickness),
  };
}
