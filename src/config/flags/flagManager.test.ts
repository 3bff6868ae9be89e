/*
 * Checks which answers a flag manager gives from its resolved values and which from the debug
 * overrides in storage, and then when the home experiment applies. Every manager gets a test
 * storage of its own, so no override carries over from one test to the next. Where the switch is
 * off, storage and answers are compared separately, because an override can be stored without
 * showing.
 */
import { expect, test } from 'vitest';
import { createTestStorage } from '#/config/storage/testStorage';
import { Flag } from './flag';
import { flagManager } from './flagManager';
import { Multivariant } from './multivariant';
import { getH20VariantFlag, H20MultiVariants, H20Variant } from './variants';

/**
 * Spelled out here, so a changed key in the manager fails these tests: overrides already on a
 * device would no longer be found.
 */
const DEBUG_KEY = 'QVFeatureFlags';

test('answers with resolved values; what is missing is off', () => {
  const templates = { supportedEventTypeIds: [6423] };
  const flags = flagManager(
    createTestStorage(),
    { [Flag.ZEP_USE_CHAPI]: true, [Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES]: templates },
    {},
    {},
  );
  expect(flags.get(Flag.ZEP_USE_CHAPI)).toBe(true);
  expect(flags.get(Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES)).toBe(templates);
  expect(flags.get(Flag.PERIMETER_X)).toBe(false);
  expect(flags.get(Multivariant.FEZZA_SWEEP)).toBe(false);
  // Merges into the resolved values, so the flag set at the start must still be on afterwards.
  flags.setAll({ PERIMETER_X: true });
  expect(flags.get(Flag.PERIMETER_X)).toBe(true);
  expect(flags.get(Flag.ZEP_USE_CHAPI)).toBe(true);
});

test('finds experiments that have no name here by a pattern', () => {
  const family = { PELDOR_PULSE_BKND_EXPT_ONE: true, PELDOR_PULSE_BKND_EXPT_TWO: 'blue' };
  const flags = flagManager(createTestStorage(), { ...family, OLD_PELDOR_PULSE_BKND_EXPT_: true }, {}, {});
  expect(flags.getByFilter('PELDOR_PULSE_BKND_EXPT_')).toEqual(family);
  // The parentheses matter: the end anchor is appended to the text, and without them it would bind
  // to TWO alone.
  expect(flags.getByFilter('_(ONE|TWO)', 'ENDS_WITH')).toEqual(family);
  expect(Object.keys(flags.getByFilter('BKND', 'CONTAINS'))).toHaveLength(3);
});

test('without the debug switch, overrides are neither shown nor written, save for the switch itself', () => {
  const storage = createTestStorage({ [DEBUG_KEY]: '{"PERIMETER_X":true}' });
  const flags = flagManager(storage, {}, {}, {});
  flags.set(Flag.ZEP_USE_CHAPI, true);
  flags.clearAll();
  expect(storage.getItem(DEBUG_KEY)).toBe('{"PERIMETER_X":true}');
  flags.set(Flag.USE_LOCAL_STORAGE_FLAGS, true);
  expect(JSON.parse(storage.getItem(DEBUG_KEY))).toEqual({ PERIMETER_X: true, USE_LOCAL_STORAGE_FLAGS: true });
  // The switch was just stored as on, yet this manager reports it off, since it reads the switch
  // from the resolved values at creation.
  expect(flags.getAll()).toEqual({ USE_LOCAL_STORAGE_FLAGS: false });
});

test('with the debug switch, overrides show everywhere but in single answers', () => {
  const storage = createTestStorage({ [DEBUG_KEY]: '{"PERIMETER_X":true,"constructor":1}', PERIMETER_X: 'true' });
  const flags = flagManager(storage, { [Flag.USE_LOCAL_STORAGE_FLAGS]: true, PERIMETER_X: false }, {}, {});
  flags.set(Flag.ZEP_USE_CHAPI, true);
  flags.setAll({ PERIMETER_X: true });
  expect(flags.get(Flag.PERIMETER_X)).toBe(false);
  expect(flags.getAll()).toEqual({ USE_LOCAL_STORAGE_FLAGS: true, PERIMETER_X: true, ZEP_USE_CHAPI: true });
  expect(flags.getByFilter('ZEP_')).toEqual({ ZEP_USE_CHAPI: true });
  // The single PERIMETER_X entry went when the manager was created.
  expect(storage.getAllKeys()).toEqual([DEBUG_KEY]);
  flags.clearAll();
  expect(storage.getItem(DEBUG_KEY)).toBe('{}');
  // PERIMETER_X is false again, which shows that setAll changed nothing while overrides were on.
  expect(flags.getAll()).toEqual({ USE_LOCAL_STORAGE_FLAGS: true, PERIMETER_X: false });
});

test('an unreadable override is none, and monitoring follows the flags that its experiment names', () => {
  const tracked = { VORN_NATIVE_DATADOG_RUM_GLOBAL_ATTRIBUTES_FLAGS_CONFIG: { flags: ['ZEP_USE_CHAPI'] } };
  const flags = flagManager(createTestStorage({ [DEBUG_KEY]: 'oops' }), tracked, {}, {});
  expect(flags.getAllTrackedFlags()).toEqual(new Set(['zep_use_chapi']));
  expect(flagManager(createTestStorage(), {}, {}, {}).getAllTrackedFlags().size).toBe(0);
});

test.each([
  [H20Variant.PERSONALIZATION, H20MultiVariants.PERSONALIZED, true],
  [H20Variant.PERSONALIZATION, 'other', false],
  [H20Variant.HOMEPAGE, H20MultiVariants.PERSONALIZED, true],
  [H20Variant.HOMEPAGE, H20MultiVariants.OG, false],
  [H20Variant.HOMEPAGE, undefined, false],
])('the home experiment for %s with %s: %s', (reason, value, isOn) => {
  // A missing value must become a missing flag: an object without a value would count as on for
  // HOMEPAGE, since undefined is not 'og'.
  expect(getH20VariantFlag({ reason, h20MultiVariantFlag: value ? { value } : undefined })).toBe(isOn);
});
