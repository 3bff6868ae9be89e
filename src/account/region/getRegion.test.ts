/*
 * Sends requests through the real axios client but replaces its default adapter, so that
 * addresses, headers, repetitions and error texts are checked without a network. `serve` sets the
 * answers for a test and records each request in `asked`, which the test then inspects. The
 * adapter is global to axios, so the hooks put the old one back and empty the record around each
 * test.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getRegion } from './getRegion';
import { ClientCountry, ClientPlatform, ClientProduct, EnvironmentFlag, type RegionRequest } from './regionModule';

/**
 * Position, device id and the "hush" header are values that the last test searches for in error
 * messages. The additional "x-country" competes with the request's own country and wins, because
 * `getRegion` spreads the additional headers last.
 */
const request: RegionRequest = {
  lat: 40.22,
  long: -74.759,
  country: ClientCountry.US,
  product: ClientProduct.SPORTSBOOK,
  platform: ClientPlatform.ANDROID,
  version: '2.0.0',
  env: EnvironmentFlag.LOCAL_MOCKS,
  deviceId: 'device-1',
  additionalHeaders: { 'x-country': 'CA', 'x-secret': 'hush' },
};

type Answer = { status: number; headers?: Record<string, string>; data?: object } | string;
const adapter = axios.defaults.adapter;
/**
 * Its length also tells `serve` which answer is next, so it has to be empty when a test starts.
 */
const asked: InternalAxiosRequestConfig[] = [];

/** Answers in turn, the last one for good; a text is the code of a request that got no answer. */
function serve(...answers: Answer[]) {
  axios.defaults.adapter = async (config) => {
    // Counted before the request is recorded. With one answer and three attempts the index is 0
    // each time; with three answers it runs 0, 1, 2.
    const answer = answers[Math.min(asked.length, answers.length - 1)] ?? '';
    asked.push(config);
    // The empty object is the request: with it and no response, the error text takes the branch
    // for a missing response.
    if (typeof answer === 'string') throw new AxiosError('no answer', answer, config, {});
    const response = { headers: {}, data: { region: 'NJ' }, ...answer, statusText: '', config };
    if (answer.status === 200) return response;
    // Axios leaves it to the adapter to reject a bad status, so this one has to do it itself.
    throw new AxiosError('refused', 'ERR_BAD_RESPONSE', config, {}, response);
  };
}

beforeEach(() => {
  asked.length = 0;
  // Each repetition prints a warning.
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
});
afterEach(() => {
  axios.defaults.adapter = adapter;
  vi.restoreAllMocks();
});

const success = { status: 200, headers: { 'country-code-restricted': 'true' } };

test('asks with the place and what is known of the app, and reads whether the country is restricted', async () => {
  serve(success);
  // `toEqual` overlooks the `liveRegions` that is present but undefined.
  expect(await getRegion(request)).toEqual({ region: 'NJ', isCountryCodeRestricted: true });
  expect(asked[0]).toMatchObject({
    url: expect.stringMatching(/^http:\/\/127\.0\.0\.1:8080\/.*qv-regions\/region$/),
    params: { lat: 40.22, long: -74.759 },
    headers: { 'x-country': 'CA', 'x-product': 'SPORTSBOOK', 'x-device-id': 'device-1' },
  });
  // For the web the header is not read, so the result says nothing about the restriction although
  // it was served.
  expect(await getRegion({ ...request, platform: ClientPlatform.WEB })).toEqual({ region: 'NJ' });
});

test('a region without code or name costs the customer none of the others', async () => {
  const newJersey = { region: 'NJ', regionName: 'New Jersey', isAppUpdateRequired: false };
  const pennsylvania = { region: 'pa', regionName: 'Pennsylvania' };
  // The account site would be at "account.evil.example/".
  const strangers = { region: 'evil.example/', regionName: 'New York' };
  serve({
    ...success,
    data: { liveRegions: [null, { regionName: 'Nowhere' }, { region: 'NY' }, strangers, newJersey, pennsylvania] },
  });
  // Of six entries two are left; the lower-case "pa" counts as a code.
  expect(await getRegion(request)).toMatchObject({ liveRegions: [newJersey, pennsylvania] });
});

// The columns are the name, the answers, the number of attempts and a part of the error, or
// undefined for success. A count of 2 means two repetitions, so three attempts at most. In the
// last row the request succeeds, but parsing the missing header fails, and that is not repeated.
test.each<[string, Answer[], number, string | undefined]>([
  ['repeats what was lost on the way', ['ERR_NETWORK', 'ECONNABORTED', success], 3, undefined],
  ['gives up after the last repetition', ['ERR_NETWORK'], 3, 'retries left: 0'],
  ['never repeats a refusal', [{ status: 500 }], 1, 'status: 500'],
  ['never repeats what it cancelled itself', ['ERR_CANCELED'], 1, 'ERR_CANCELED'],
  ['fails when nobody says whether the country is restricted', [{ status: 200 }], 1, 'Failed to fetch region: '],
])('%s', async (_name, answers, attempts, failure) => {
  serve(...answers);
  const outcome = await getRegion(request, { retry: true, count: 2 }).then(
    () => undefined,
    (error: Error) => error.message,
  );
  expect(asked).toHaveLength(attempts);
  if (!failure) expect(outcome).toBeUndefined();
  else expect(outcome).toContain(failure);
  // The shell prints it: where the customer is must not be in there, nor what identifies the device.
  expect(outcome ?? '').not.toMatch(/40\.22|74\.759|device-1|hush/);
});
