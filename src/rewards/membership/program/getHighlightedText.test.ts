import { expect, test } from 'vitest';
import { getHighlightedText } from './getHighlightedText';

test.each([
  ['Now $5 a month', '$5', { beforeHighlight: 'Now ', highlight: '$5' }],
  ['$5, then $5', '$5', { beforeHighlight: '', highlight: '$5' }],
  ['Now $5 a month', '$9', { beforeHighlight: 'Now $5 a month', highlight: '' }],
  ['Now $5 a month', '', null],
  [undefined, '$5', null],
])('of %j, %j stands out', (text, highlight, expected) => {
  expect(getHighlightedText(text, highlight)).toEqual(expected);
});
