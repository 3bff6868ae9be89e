import { expect, test } from 'vitest';
import { readAspectRatio, readPlayerError, readPlayerReport } from './playerMessages';

test.each([
  ['error.not_logged_in', 'Log%20in%20to%20watch', { message: 'Log in to watch', callToAction: 'LOGIN' }],
  ['error.api.insufficient_funding', '100% of a bet', { message: '100% of a bet', callToAction: 'DEPOSIT' }],
  ['error.other', 'No stream', { message: 'No stream', callToAction: undefined }],
  ['error.other', 'Tap &quot;Play&quot;', { message: 'Tap "Play"', callToAction: undefined }],
  ['error.other', '', null],
])('the player reports %s: "%s"', (action, errorText, expected) => {
  expect(readPlayerError({ type: 'error', payload: { action, errorText } })).toEqual(expected);
});

test.each([
  ['bvpAspectRatio=1.78', 1.78],
  ['bvpAspectRatio=0.5', 2],
  ['bvpAspectRatio=1.6=9', 1.6],
  ['bvpAspectRatio=0', undefined],
  ['bvpAspectRatio=', undefined],
  ['bvpHeight=200', undefined],
  [{ action: 'VIDEO_PAUSED' }, undefined],
])('of %o the shape is %s', (message, ratio) => expect(readAspectRatio(message)).toBe(ratio));

test('what the player does has a name, or goes under its own', () => {
  const report = { action: 'VIDEO_PAUSED', position: 12 };
  expect(readPlayerReport(report)).toEqual({ eventName: 'Live Event Video Paused', payload: report });
  expect(readPlayerReport({ action: 'REPLAY' })).toEqual({ eventName: 'REPLAY', payload: { action: 'REPLAY' } });
  expect(readPlayerReport({ type: 'error', payload: {} })).toBeUndefined();
});
