import { expect, test } from 'vitest';
import { THEMES } from '#/config/theme/tokens/themes';
import { breakpointLists } from './breakpointLists';
import { breakpointQuery } from './breakpointQuery';
import { buildBreakpointRanges } from './buildBreakpointRanges';
import { resolveResponsiveDisplay } from './resolveResponsiveDisplay';
import { toResponsiveArray } from './toResponsiveArray';

const { breakpoints, breakpointNames: names } = breakpointLists(THEMES.quorvel.breakpoints);
const ranges = buildBreakpointRanges(breakpoints, names);

test('a range that starts at 0 has a name but no width of its own', () => {
  const lists = breakpointLists({ base: 0, md: 768 });
  expect(lists).toEqual({ breakpoints: ['768px'], breakpointNames: ['base', 'md'] });
  expect(buildBreakpointRanges(lists.breakpoints, lists.breakpointNames)).toEqual([
    { name: 'base', min: 0, max: 767 },
    { name: 'md', min: 768, max: Infinity },
  ]);
  expect(breakpointLists(undefined)).toEqual({ breakpoints: [], breakpointNames: [] });
});

test.each([
  [320, 'mobile'],
  [390, 'tabletPortrait'],
  [639, 'tabletPortrait'],
  [960, 'desktop'],
  [1200, 'desktop'],
])('a window %d wide is %s', (width, name) => {
  expect(breakpointQuery(ranges, width).current).toBe(name);
});

test('compares the current range with named ones', () => {
  const { isBiggerThan, isSmallerThan, isBetween } = breakpointQuery(ranges, 1200);
  expect([isBiggerThan('mobile'), isSmallerThan('mobile'), isBiggerThan('unknown')]).toEqual([true, false, false]);
  expect([isBetween('tabletPortrait', 'desktop'), isBetween('unknown', 'desktop')]).toEqual([true, true]);
  expect([isBetween('mobile', 'unknown'), isBetween('mobile', 'tabletPortrait')]).toEqual([false, false]);
  const nowhere = breakpointQuery([], 390);
  expect([nowhere.current, nowhere.is('mobile'), nowhere.isBetween('a', 'b')]).toEqual([null, false, false]);
});

test.each([
  [{}, 'flex'],
  [{ hiddenFrom: 'tabletLandscape' }, ['flex', 'flex', 'none', 'none']],
  [{ visibleFrom: 'tabletPortrait', visibleUntil: 'tabletLandscape' }, ['none', 'flex', 'flex', 'none']],
  [{ hiddenUntil: 'mobile', visibleFrom: 'unknown' }, ['none', 'flex', 'flex', 'flex']],
])('shown and hidden by %j', (visibility, display) => {
  expect(resolveResponsiveDisplay(visibility, 'flex', names)).toEqual(display);
});

test.each([
  [5, [5]],
  [null, [null]],
  [{ base: 1, tabletPortrait: 2 }, [1, 1, 2]],
  [{ base: 3 }, [3]],
  [{ mobile: 3 }, []],
  [[1, 2], []],
])('%j by range is %j', (value, values) => {
  expect(toResponsiveArray(value, names)).toEqual(values);
});
