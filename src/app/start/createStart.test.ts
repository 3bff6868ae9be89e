/*
 * Drives createStart through whole launches with fake timers, without React. The region service,
 * the remembered region, the flags and the builder of containers are mocked, while the retries and
 * the rounds are the real code. Each test queues answers, launches, moves the clock and compares
 * the state as a short phrase. Set playedIn and answer before launch, because the first look for a
 * region starts there.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getLastLiveRegion, keepChosenRegion } from '#/account/region/cachedRegion';
import { fetchRegions, type ResolvedRegions } from '#/account/region/fetchRegions';
import { createTestStorage } from '#/config/storage/testStorage';
import { createStart } from './createStart';
import { EarlyAnalytics } from './earlyAnalytics';

/**
 * Hoisted, as the factory for sportsbookCode refers to it before the rest of the module runs.
 */
const { build } = vi.hoisted(() => ({ build: vi.fn() }));
// Only fetchRegions is replaced; the module's other exports, such as RenderScreenType, stay real
// because createStart uses them.
vi.mock('#/account/region/fetchRegions', async (load) => ({ ...(await load<object>()), fetchRegions: vi.fn() }));
vi.mock('#/account/region/cachedRegion', () => ({ getLastLiveRegion: vi.fn(), keepChosenRegion: vi.fn() }));
vi.mock('./startFlags', () => ({ startFlags: () => async () => ({}) }));
vi.mock('./sportsbookCode', () => ({ loadSportsbook: async () => ({ createSportsbookDependencies: build }) }));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
  // The reset also drops results queued by an earlier test. The container is just its region,
  // which is what describe reads.
  build.mockReset().mockImplementation(async ({ region }) => ({ region }));
  // By default the customer has played nowhere, so a failed first lookup has no region to fall
  // back on.
  playedIn(null);
});
afterEach(() => vi.useRealTimers());

const playedIn = (region: string | null) => vi.mocked(getLastLiveRegion).mockResolvedValue(region);

/** What the region service says, one time after the other; then it falls silent. */
function answer(...regions: (string | null | undefined)[]) {
  // A string finds that region, null leads to the selector and undefined is a failed request. With
  // answer(undefined, 'NJ') the first lookup fails, the second finds NJ, and the third and later
  // ones fail again.
  vi.mocked(fetchRegions).mockReset().mockRejectedValue(new Error('no network'));
  for (const appRegion of regions) {
    const found = { displayState: appRegion ? 'sportsbook' : 'regionSelector', appRegion } as ResolvedRegions;
    if (appRegion === undefined) vi.mocked(fetchRegions).mockRejectedValueOnce(new Error('no network'));
    else vi.mocked(fetchRegions).mockResolvedValueOnce(found);
  }
}

async function launch(properties: { region?: string; launchUrl?: string } = {}) {
  const storage = createTestStorage();
  const root = { launch: properties, storage, cookies: { set: vi.fn() } };
  const start = createStart(root, new EarlyAnalytics(storage));
  start.begin();
  // Moves the clock by nothing, which lets settled promises and timers that are already due run,
  // but no delayed retry.
  await vi.advanceTimersByTimeAsync(0);
  return start;
}
type Start = Awaited<ReturnType<typeof launch>>;

/**
 * 'NJ runs in NJ' names the container's region first and the state's second, so a container built
 * for another region would show. 'nothing runs in OH' means that OH is chosen but its container
 * isn't there yet.
 */
function describe(start: Start) {
  const { appRegion, dependencies, appDisplayState, isUnanswered } = start.getState();
  if (appRegion) return `${dependencies?.region ?? 'nothing'} runs in ${appRegion}`;
  return isUnanswered ? 'unanswered' : appDisplayState;
}
const after = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1_000);

test('the app runs in the region that is found; dropped, it starts anew, and without its link', async () => {
  answer('NJ', 'NJ');
  const start = await launch({ launchUrl: 'app://live' });
  expect(describe(start)).toBe('NJ runs in NJ');
  const { dependencies } = start.getState();

  start.leaveFor(null);
  // leaveFor changes the state at once, before the new lookup has an answer.
  expect(describe(start)).toBe('loading');
  await after(0);
  expect(describe(start)).toBe('NJ runs in NJ');
  expect(start.getState().dependencies).not.toBe(dependencies);
  // The link is cleared once a container has been delivered, so the second build gets undefined.
  expect(build.mock.calls.map(([{ launchUrl }]) => launchUrl)).toEqual(['app://live', undefined]);
  // The second lookup forces a new location because an app has already run since launch.
  expect(vi.mocked(fetchRegions).mock.calls.map(([{ forceNewLocation }]) => forceNewLocation)).toEqual([false, true]);
});

test.each([
  ['in another region', 'NY'],
  ['where this version can’t be used', null],
])('the running app finds its customer %s, and stays until they have said so', async (_place, region) => {
  answer('NJ', region);
  const start = await launch();
  start.findCustomer();
  await after(0);
  expect(fetchRegions).toHaveBeenCalledTimes(2);
  // The answer updates the other region details but never appRegion itself, so NJ stays even when
  // the display state turns to the selector.
  expect(describe(start)).toBe('NJ runs in NJ');
});

test('the running app looks for its customer only as long as it wants to know', async () => {
  answer('NJ');
  const start = await launch();
  const stop = start.findCustomer();
  await after(1);
  // One lookup at launch and two by findCustomer, whose first attempt fails and is repeated within
  // the second.
  expect(fetchRegions).toHaveBeenCalledTimes(3);
  stop();
  await after(60);
  expect(fetchRegions).toHaveBeenCalledTimes(3);
});

test('outside all regions the customer chooses one; what was built for another one comes too late', async () => {
  answer(null);
  const start = await launch();
  expect(describe(start)).toBe('regionSelector');
  let finish = (_dependencies: object) => {};
  // Keeps the build for OH open, so that the customer can leave while it is under way.
  build.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  start.choose('OH');
  await after(0);
  expect(describe(start)).toBe('nothing runs in OH');
  const remembered = expect.objectContaining({ region: 'OH' });
  expect(keepChosenRegion).toHaveBeenCalledExactlyOnceWith(remembered);
  start.leaveFor('AZ');
  // OH's container is finished only after AZ has begun its own round; runApp compares the rounds
  // after the build and drops it.
  finish({ region: 'OH' });
  await after(0);
  expect(describe(start)).toBe('AZ runs in AZ');

  build.mockClear();
  start.leaveFor('PA');
  start.leaveFor('NJ', '/live');
  await after(0);
  // PA isn't built at all: its round was over before the code had loaded, and runApp checks that
  // before it builds.
  expect(build.mock.calls.map(([{ region, launchUrl }]) => [region, launchUrl])).toEqual([['NJ', '/live']]);
});

// The columns are the name, the service's answers, the state right after launch and the state ten
// seconds later. In each row the first lookup fails, so the app starts in PA and a second search
// checks that region. In the last row the first null makes the app drop PA, and the second null
// answers the new look for a region.
test.each<[string, (string | null | undefined)[], string, string]>([
  ['is confirmed there', [undefined, undefined, 'PA'], 'PA runs in PA', 'PA runs in PA'],
  ['stays when it is found elsewhere', [undefined, 'NJ'], 'PA runs in PA', 'PA runs in PA'],
  [
    'lets the customer choose where it can’t stay',
    [undefined, undefined, null, null],
    'PA runs in PA',
    'regionSelector',
  ],
])('without an answer the app runs where it ran last, and %s', async (_name, answers, atFirst, later) => {
  playedIn('PA');
  answer(...answers);
  const start = await launch();
  expect(describe(start)).toBe(atFirst);
  await after(10);
  expect(describe(start)).toBe(later);
  const { calls } = vi.mocked(fetchRegions).mock;
  await after(60);
  // An exact count: after the last listed answer nobody goes on asking, even a minute later.
  expect(calls).toHaveLength(answers.length);
});

test.each([
  ['has left for another region stays there', 'AZ', 'AZ runs in AZ'],
  ['looks for their region anew waits for the new answer', null, 'loading'],
])('who %s, whatever comes late about the last one', async (_name, region, expected) => {
  playedIn('PA');
  answer(undefined);
  const answers: ((found: ResolvedRegions) => void)[] = [];
  // Replaces only the default. The failure queued above still meets the first lookup, so the app
  // starts in PA, and later lookups wait until the test answers them.
  vi.mocked(fetchRegions).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const start = await launch();
  start.leaveFor(region);
  // This belongs to the check of PA. Its search began with PA as the region, which the state no
  // longer holds, so neither its display state nor its region is taken over.
  answers[0]?.({ displayState: 'regionSelector', appRegion: null } as ResolvedRegions);
  await after(0);
  expect(describe(start)).toBe(expected);
});

test('who has played nowhere hears that there is no answer, and can ask at once', async () => {
  answer();
  const start = await launch();
  expect(describe(start)).toBe('unanswered');
  answer('NJ');
  start.tryAgain();
  await after(0);
  expect(describe(start)).toBe('NJ runs in NJ');
  // Nor does anybody start over in a region that they may want to leave.
  playedIn('NJ');
  // Though NJ is remembered now, the app has run since launch, so the remembered region isn't
  // consulted and the failure shows as unanswered.
  answer();
  start.leaveFor(null);
  await after(0);
  expect(describe(start)).toBe('unanswered');
});

test('a link to another region than the last one waits for the answer', async () => {
  playedIn('PA');
  answer(undefined, 'NJ');
  // The link's region is compared in capitals: 'nj' becomes 'NJ', which isn't PA, so the app
  // doesn't fall back on PA. The retry within the next second then finds NJ.
  const start = await launch({ region: 'nj' });
  expect(describe(start)).toBe('unanswered');
  await after(1);
  expect(describe(start)).toBe('NJ runs in NJ');
});
