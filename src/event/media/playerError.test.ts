import { expect, test } from 'vitest';
import { readPlayerError } from './playerError';

test.each([
  ['error.not_logged_in', 'Log%20in%20to%20watch', { message: 'Log in to watch', callToAction: 'LOGIN' }],
  ['error.api.insufficient_funding', '100% of a bet', { message: '100% of a bet', callToAction: 'DEPOSIT' }],
  ['error.other', 'No stream', { message: 'No stream', callToAction: undefined }],
  ['error.other', '', undefined],
])('the player reports %s: "%s"', (action, errorText, expected) => {
  expect(readPlayerError({ type: 'error', payload: { action, errorText } })).toEqual(expected);
});
