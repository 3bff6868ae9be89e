import { expect, test } from 'vitest';
import { fillLinePlace, replaceLine, type TitleWithLine } from './subCardTitles';

const read = ({ prefix, parsedLine, suffix = '' }: TitleWithLine) =>
  parsedLine ? `${prefix}[${parsedLine}]${suffix}` : prefix + suffix;

test.each([
  { title: 'over ${} points', line: 24.5, expected: 'Over [24.5] points' },
  { title: 'over ${} points', line: undefined, expected: 'Over [--] points' },
  { title: 'to score', line: 2, expected: 'To score' },
])('"$title" with $line reads "$expected"', ({ title, line, expected }) => {
  expect(read(fillLinePlace(title, line))).toBe(expected);
});

test.each([
  { title: 'over 24.5 points', line: 25, expected: 'Over [25] points' },
  { title: 'Over 20 yards', line: 25.5, expected: 'Over [25.5] yards' },
  { title: 'Over 20 yards', line: 0, expected: 'Over 20 Yards' },
  { title: 'Over -- yards', line: undefined, expected: 'Over [--] yards' },
  { title: 'Over -- yards', line: 25, expected: 'Over [25] yards' },
  { title: 'To score', line: 2, expected: 'To Score [2]' },
])('the chosen line $line stands in "$title"', ({ title, line, expected }) => {
  expect(read(replaceLine(title, line))).toBe(expected);
});
