/*
 * Runs the start-up lookup and the cached region together on an in-memory device store, while the
 * region service and the device position are mocked. A test first fills the store through
 * `remember`, then says what `getRegion` answers, calls `fetchRegions` or `manageCachedRegion`,
 * and checks both the result and what `read` finds in the store afterwards. The store and the set
 * of unreadable keys are shared by the whole file, so what a test leaves there has to be cleared
 * before the next one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getCurrentLocation, hasLocationPermission } from '../position/devicePosition';
import { cachedRegionManager, keepChosenRegion, manageCachedRegion } from './cachedRegion';
import { fetchRegions } from './fetchRegions';
import { getRegion, type RegionAnswer } from './getRegion';

// Without a factory the module is mocked automatically: `getRegion` yields undefined until a test
// gives it an answer.
vi.mock('./getRegion');
// Permission is refused by default, so `findPosition` ends early and the region goes through
// `correctRegionOfConnection`. The default position is a promise that never settles, which stands
// for a device that keeps searching.
vi.mock('../position/devicePosition', () => ({
  hasLocationPermission: vi.fn(async () => false),
  getCurrentLocation: vi.fn(() => new Promise(() => {})),
}));

/**
 * Vitest hoists the mocks above this line. That works because the mocked methods touch the map
 * only when they are called, long after it has been created.
 */
const deviceStore = new Map<string, string>();
/**
 * Only reading one of these keys fails. Writing still works, so a new region can be stored while
 * the old one is unreadable.
 */
const unreadableKeys = new Set<string>();
vi.mock('@react-native-async-storage/async-storage', () => ({
  default: {
    getItem: async (key: string) => {
      if (unreadableKeys.has(key)) throw new Error('The device store is damaged');
      // The real storage answers null for a missing key, where a Map gives undefined.
      return deviceStore.get(key) ?? null;
    },
    setItem: async (key: string, text: string) => void deviceStore.set(key, text),
    removeItem: async (key: string) => void deviceStore.delete(key),
  },
}));

const cache = cachedRegionManager();
/**
 * The pair is in the order of the last column of the table below: the region, then whether it was
 * live.
 */
const read = async () => [await cache.getCachedRegion(), await cache.getIsCachedRegionLive()];

/**
 * Clearing everything also removes the switch `isCachedRegionEnabled`, which one test writes
 * directly. The two setters then store the region and its flag; the flag is true even for a null
 * region unless a test says otherwise.
 */
async function remember(region: string | null, isLive = true) {
  deviceStore.clear();
  await cache.setCachedRegion({ cachedRegion: region });
  await cache.setIsCachedRegionLive({ isLive });
}

// The columns are the name, the arguments of `remember`, what was found, whether the customer is
// asked, and the store afterwards. With a live NJ stored and NY found, the customer is asked and
// NJ stays until they answer; if the stored NJ was not live, NY replaces it without a question.
test.each<[string, Parameters<typeof remember>, Parameters<typeof manageCachedRegion>[0], boolean, unknown[]]>([
  ['a first region is kept', [null], { userRegion: 'NY', isLiveRegion: true }, false, ['NY', true]],
  ['a traveller is asked first', ['NJ'], { userRegion: 'NY', isLiveRegion: true }, true, ['NJ', true]],
  [
    'nobody is asked when it is settled',
    ['NJ'],
    { userRegion: 'NY', isLiveRegion: true, forceUpdateCache: true },
    false,
    ['NY', true],
  ],
  [
    'a region that was not live gives way',
    ['NJ', false],
    { userRegion: 'NY', isLiveRegion: true },
    false,
    ['NY', true],
  ],
  ['no region changes nothing', ['NJ'], { userRegion: null, isLiveRegion: false }, false, ['NJ', true]],
  [
    'unless it is forced',
    ['NJ'],
    { userRegion: null, isLiveRegion: false, forceUpdateCache: true },
    false,
    [null, false],
  ],
])('the cached region: %s', async (_name, before, found, willShowModal, after) => {
  await remember(...before);
  // The previous region is the one from before the call, even in the rows where the call
  // overwrites it.
  expect(await manageCachedRegion(found)).toMatchObject({ willShowModal, previousCachedRegion: before[0] });
  expect(await read()).toEqual(after);
});

test('switched off, the cached region is written but never read', async () => {
  await remember('NJ');
  // Has to come after `remember`, which empties the store.
  deviceStore.set('isCachedRegionEnabled', 'false');
  // NJ is stored and NY is found, which would lead to a question with the cache switched on. Here
  // the result reports no previous region at all, so there is nothing to ask about.
  expect(await manageCachedRegion({ userRegion: 'NY', isLiveRegion: true })).toEqual({
    previousCachedRegion: null,
    wasPreviousCachedRegionLive: false,
    willShowModal: false,
    isCachedRegionEnabled: false,
  });
  expect(await read()).toEqual(['NY', true]);
});

// The first three are keys that fail when read. The last one is no such key: there the reading
// succeeds, but the stored region is garbage.
test.each(['isCachedRegionEnabled', 'cachedRegion', 'isCachedRegionLive', 'damaged text'])(
  'the app starts as if nothing had been stored when the device cannot read its region: %s',
  async (damage) => {
    await remember(damage === 'damaged text' ? '\u0000J{' : 'NJ');
    unreadableKeys.add(damage);
    vi.mocked(getRegion).mockResolvedValue({ liveRegions, region: 'NY' });
    // The keys become readable again even if the lookup fails. Otherwise `read` below would throw,
    // and so would the tests that follow.
    const found = await fetchRegions(lookup).finally(() => unreadableKeys.clear());
    // NY is kept without a question although a region was stored: one that can't be read counts as
    // none.
    expect(found).toMatchObject({ displayState: 'sportsbook', appRegion: 'NY', willShowModal: false });
    expect(await read()).toEqual(['NY', true]);
  },
);

const live = (region: string, isAppUpdateRequired = false) => ({ region, regionName: region, isAppUpdateRequired });
/**
 * PA is missing on purpose, as a region that has closed, and OH is live but needs a newer app.
 */
const liveRegions = [live('NJ'), live('NY'), live('OH', true)];
const lookup = { appVersion: '2.0.0', playStoreGeoBlockEnabled: true, logToConsole: false };

// Applies to the tests above as well, since a hook at the top level covers the whole file.
beforeEach(() => remember(null));

// The columns are the name, the service's answer, changes to `lookup`, the region played in last,
// and the part of the result that matters. The override "ny" is put in upper case, matches NY and
// also settles the cache, so a cached NJ raises no question; "UT" matches nothing live and NJ from
// the answer wins. Located in UT with NJ cached, the app starts in NJ, but with PA cached it shows
// the selector, as PA is not in `liveRegions`.
test.each<[string, RegionAnswer, Partial<Parameters<typeof fetchRegions>[0]>, string | null, object]>([
  ['where the customer is', { region: 'NJ' }, {}, null, { displayState: 'sportsbook', appRegion: 'NJ' }],
  [
    'where the launch says, without a question',
    { region: 'NJ' },
    { regionOverride: 'ny' },
    'NJ',
    { displayState: 'sportsbook', appRegion: 'NY', gpsRegion: 'NJ', willShowModal: false },
  ],
  [
    'where the customer is when the launch names no live region',
    { region: 'NJ' },
    { regionOverride: 'UT' },
    null,
    { appRegion: 'NJ' },
  ],
  ['chosen, in no live region', { region: 'UT' }, {}, null, { displayState: 'regionSelector', appRegion: null }],
  ['where they played last', { region: 'UT' }, {}, 'NJ', { displayState: 'sportsbook', appRegion: 'NJ' }],
  ['chosen again by who starts over', {}, { forceNewLocation: true }, 'NJ', { displayState: 'regionSelector' }],
  ['chosen when the last one has closed', {}, {}, 'PA', { displayState: 'regionSelector' }],
  [
    'nowhere without an update',
    { region: 'OH' },
    {},
    null,
    { displayState: 'regionSelector', appRegion: null, clientForceAppUpdate: true },
  ],
  [
    'nowhere with an app that is too old',
    { region: 'NJ', clientForceAppUpdate: true },
    {},
    null,
    { displayState: 'regionSelector', clientForceAppUpdate: true },
  ],
  ['nowhere abroad', { isCountryCodeRestricted: true }, {}, 'NJ', { displayState: 'invalidCountry', appRegion: null }],
  [
    'abroad too when the store does not mind',
    { isCountryCodeRestricted: true },
    { playStoreGeoBlockEnabled: false },
    'NJ',
    { displayState: 'sportsbook', appRegion: 'NJ' },
  ],
])('the app starts %s', async (_name, answer, wishes, playedIn, expected) => {
  await remember(playedIn);
  // The answer is spread last, so a row could bring its own live regions. A row without `region`
  // stands for a customer who was not located.
  vi.mocked(getRegion).mockResolvedValue({ liveRegions, ...answer });
  expect(await fetchRegions({ ...lookup, ...wishes })).toMatchObject(expected);
});

test('what the customer has said to a connection that is located elsewhere holds until something else contradicts', async () => {
  // One launch of the app, written as the region it starts in, with a question mark when the
  // customer would be asked.
  async function start(region: string, hasPosition = false) {
    vi.mocked(getRegion).mockResolvedValue({ liveRegions: [...liveRegions, live('PA')], region });
    vi.mocked(hasLocationPermission).mockResolvedValueOnce(hasPosition);
    vi.mocked(getCurrentLocation).mockResolvedValueOnce({ latitude: 40, longitude: -74 });
    const { appRegion, willShowModal } = await fetchRegions(lookup);
    return willShowModal ? `${appRegion}?` : appRegion;
  }
  await remember('PA');
  expect(await start('NJ')).toBe('NJ?');
  keepChosenRegion({ region: 'NY', gpsRegion: 'NJ' });
  // The connection says NJ, but the customer has said NY, and a position in NY agrees with them,
  // so the correction survives all three launches.
  expect([await start('NJ'), await start('NY', true), await start('NJ')]).toEqual(['NY', 'NY', 'NY']);
  // Now a position says NJ itself. That contradicts the customer, and the correction stays gone in
  // the next launch, which has only the connection to go by.
  expect([await start('NJ', true), await start('NJ')]).toEqual(['NJ?', 'NJ?']);

  keepChosenRegion({ region: 'NJ', gpsRegion: 'NY' });
  // A connection located in a third region, PA, ends the correction too: afterwards NY is taken at
  // its word and leads to a question again.
  expect([await start('NY'), await start('PA'), await start('NY')]).toEqual(['NJ', 'PA?', 'NY?']);
});

// Neither answer has a live region, a restricted country or a forced update, one of which
// `fetchRegions` needs to go on. It throws before it touches the cached region.
test.each([{}, { liveRegions: [] }])('the answer %o is a failure, and no choice among none', async (answer) => {
  vi.mocked(getRegion).mockResolvedValue(answer);
  await expect(fetchRegions(lookup)).rejects.toThrow('no regions');
});

test('a device that does not find its position holds the start up for no more than five seconds', async () => {
  // The clock is replaced before the lookup starts, so that timers set during it can be moved
  // forward by the test.
  vi.useFakeTimers();
  vi.mocked(hasLocationPermission).mockResolvedValueOnce(true);
  vi.mocked(getRegion).mockResolvedValue({ liveRegions, region: 'NJ' });
  const found = fetchRegions(lookup);
  // The same length as `LONGEST_SEARCH_IN_MS`. The async variant also lets promises settle between
  // timers, which the lookup needs because it awaits the permission first.
  await vi.advanceTimersByTimeAsync(5_000);
  vi.useRealTimers();
  expect(await found).toMatchObject({ displayState: 'sportsbook', appRegion: 'NJ' });
});
