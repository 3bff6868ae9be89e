/*
 * Runs the whole analytics object against fake vendors and a fake native tag manager, to show who
 * receives an event, with what, and what a failure costs. The helper start builds the dependencies
 * and returns fresh analytics for each test, while handedOver and isBroken are shared by all
 * tests, so a test that changes or counts them has to reset them. The last tests look at the
 * naming of events by web pages and at the catalogue itself.
 */
import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { rootReducer } from '#/app/store/rootReducer';
import { analytics as createAnalytics } from './createAnalytics';
import { EventNames } from './catalogue/eventNames';
import { mapEventInfoIfAWEvent } from './pipeline/webContentEvent';
import { type Vendor, Vendors } from './vendors/vendorContract';

/** What the tag manager's library was handed: name of the call and what was given. */
const handedOver: string[] = [];
/**
 * Shared by the whole file: a test that sets it must set it back, or the tests after it meet a
 * throwing library.
 */
let isBroken = false;
NativeModules.TagManagerAnalytics = new Proxy(
  {},
  {
    // Whatever method is asked for exists, so the double need not list the library's calls.
    get:
      (_target, call: string) =>
      (...given: unknown[]) => {
        // The call is noted before the throw, so even a broken library leaves a trace.
        handedOver.push(`${call} ${given[0]} ${given[1]}`);
        if (isBroken) throw new Error('broken');
      },
  },
);

/**
 * The log is left out of the overrides so that it stays a mock whose calls can be read.
 */
function createVendor(name: Vendors, overrides: Partial<Omit<Vendor, 'log'>> = {}) {
  return { name, log: vi.fn<Vendor['log']>(), ...overrides };
}

/**
 * The state comes from the real root reducer, so selectors meet its true initial shape. Without a
 * store, the dependencies hold undefined in its place.
 */
function start(vendors: Vendor[], flags = { ANALYTICS_LOGGING_ENABLED: true, ENABLE_SIFT: true }, hasStore = true) {
  const state = rootReducer(undefined, { type: 'test' });
  const dependencies = {
    store: hasStore ? { getState: () => state } : undefined,
    featureFlags: createTestFlags(flags),
    storage: createTestStorage(),
    config: { runtimeConfig: {}, version: { appVersion: '1', buildVersion: '1' } },
    router: { idForCurrentRoute: () => 'home' },
  } as unknown as Dependencies;
  const userCoordinates = { getUserCoordinates: () => ({ latitude: 40, longitude: -74 }) };
  return createAnalytics({ dependencies: () => dependencies, userCoordinates, additionalAnalyticsVendors: vendors });
}

// The screen parameter is set for 'home', the route that the fake router reports as current. That
// is why the tab appears in the event.
test('one event reaches every vendor that wants it, with its parameters and those of the screen', () => {
  const everything = createVendor(Vendors.Console);
  const others = createVendor(Vendors.Braze, { includeOnlyEvents: [EventNames.OPENED_BETSLIP] });
  const none = createVendor(Vendors.Segment, { excludeEvents: [EventNames.CLICKED_CTA] });
  const { log, setScreenParams } = start([everything, others, none]);
  setScreenParams('tab', 'popular', 'home');
  // Drops what setting up has already recorded, so that the later check sees this event's calls
  // alone.
  handedOver.length = 0;

  log(EventNames.CLICKED_CTA, () => ({ module: 'page header', message: 'It was too late.' }));
  expect(everything.log).toHaveBeenCalledOnce();
  // The module's name gets underscores, while the message keeps its spaces and full stop.
  expect(everything.log.mock.calls[0]?.slice(0, 2)).toMatchObject([
    EventNames.CLICKED_CTA,
    { module: 'page_header', message: 'It was too late.', tab: 'popular' },
  ]);
  expect(others.log).not.toHaveBeenCalled();
  expect(none.log).not.toHaveBeenCalled();
  expect(handedOver).toContainEqual(expect.stringContaining('logEvent'));
});

test('a payload, a vendor or a store that fails costs the event, and nobody notices', () => {
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  const fail = () => {
    throw new Error('broken');
  };
  const after = createVendor(Vendors.Console);
  // The failing vendor stands first, so the call that reaches the second one proves that the round
  // goes on after a throw.
  const { log, logUserDetails } = start([{ name: Vendors.Braze, log: fail, logUserDetails: fail }, after]);
  expect(() => log(EventNames.CLICKED_CTA, fail)).not.toThrow();
  // A payload that throws stops the event for all vendors, unlike a vendor that throws.
  expect(after.log).not.toHaveBeenCalled();
  expect(() => log(EventNames.CLICKED_CTA)).not.toThrow();
  expect(after.log).toHaveBeenCalledOnce();
  expect(() => logUserDetails({ userId: '7' })).not.toThrow();
  expect(complain).toHaveBeenCalled();
  complain.mockRestore();
});

test('libraries that throw at everything, also when they are set up, cost nothing but the event', () => {
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  // Set before start, so that the calls made while setting up fail as well.
  isBroken = true;
  const vendor = createVendor(Vendors.Console);
  start([vendor]).log(EventNames.CLICKED_CTA);
  expect(vendor.log).toHaveBeenCalledOnce();
  expect(complain).toHaveBeenCalled();
  isBroken = false;
  complain.mockRestore();
});

test('what happens before the store exists is logged with what is known by then', () => {
  const vendor = createVendor(Vendors.Console);
  start([vendor], undefined, false).log(EventNames.CLICKED_CTA);
  // The third argument carries the context of the event, here filled without any state to read.
  expect(vendor.log.mock.calls[0]?.[2]).toMatchObject({ loginStatus: 'initialising', siteVersion: 'desktop' });
});

// A gaEventAction replaces the event's name and leaves the parameters. 'Odds (new) shown' loses
// its brackets and gets underscores, and null gives an empty name.
test.each([
  ['ga_pageload', { page: 1 }, 'screen_load', { page: 1 }],
  ['x', { gaEventAction: 'Odds (new) shown', page: 1 }, 'Odds_new_shown', { page: 1 }],
  ['x', { gaEventAction: 'login success' }, EventNames.LOGIN_SUCCESS, {}],
  ['x', { gaEventAction: null }, '', {}],
])('a web page names its event "%s" with %o', (eventName, given, name, expected) => {
  const payload = { vendorName: 'gtm', eventName, parameters: given };
  const { mappedEventName, parameters } = mapEventInfoIfAWEvent(EventNames.AW_EVENTS, payload);
  expect([mappedEventName, parameters]).toEqual([name, expected]);
});

test('with logging switched off nothing is prepared', () => {
  // A payload given as a function shows by its calls whether any work was done.
  const payload = vi.fn();
  start([], { ANALYTICS_LOGGING_ENABLED: false, ENABLE_SIFT: false }).log(EventNames.CLICKED_CTA, payload);
  expect(payload).not.toHaveBeenCalled();
});

test('every event of the catalogue has a name of its own', () => {
  const names = Object.values(EventNames);
  // A name whose first place is not its own has occurred before, so the list holds the duplicates.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
