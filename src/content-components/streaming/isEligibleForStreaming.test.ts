/*
 * Puts one customer in Ontario against stream lists that differ in a single field from one that
 * may be watched.
 */
import { expect, test } from 'vitest';
import { isWeb } from '#/config/platform/platformChecks';
import { isEligibleForStreaming } from './isEligibleForStreaming';

/**
 * The channel that the running build accepts comes first, so the same cases hold on the web and in
 * the app.
 */
const [here, elsewhere] = isWeb ? [1, 2] : [2, 1];
const inOntario = { countryCode: 'CA', subDivisionCode: 'ON', dmaId: 501 };
const stream = { eventId: 7, channelTypeId: here };

// The province code takes precedence, so "CA" blocks nothing here. An empty area list admits
// nobody, unlike a missing one.
test.each([
  ['an event without an entry', [{ ...stream, eventId: 8, blockedCountries: ['ON'] }], true],
  ['one that only the other build may show', [{ ...stream, channelTypeId: elsewhere }], false],
  ['one that is blocked in the province', [{ ...stream, blockedCountries: ['ON'] }], false],
  ['one that is blocked by the country’s code alone', [{ ...stream, blockedCountries: ['CA'] }], true],
  ['one for other market areas', [{ ...stream, allowedDmaIds: [502] }], false],
  ['one for no market area', [{ ...stream, allowedDmaIds: [] }], false],
  ['one for the customer’s market area', [{ ...stream, allowedDmaIds: [501] }], true],
])('%s', (_name, streams, canWatch) => expect(isEligibleForStreaming(7, inOntario, streams)).toBe(canWatch));
