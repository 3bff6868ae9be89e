/*
 * Checks the model of the list without drawing it. Small markets and tabs go through the tab
 * filters and buildQuickBetsRows, and many results are compared by key and order, which shows the
 * rows a market gets and where a group begins and ends. The last table checks how texts are
 * shortened. The expected values rest on the keys and ids that the builders at the top give out.
 */
import { describe, expect, test } from 'vitest';
import type { QuickBetsMarket, QuickBetsTab } from '#/services/documents/live/quickBets';
import { buildQuickBetsRows } from './buildQuickBetsRows';
import { cutBlurb, needsCutting } from '../headers/cutBlurb';
import { RowType } from './quickBetsVocabulary';
import { filterTabsByMarketWithPrices, getFilteredTabs } from './tabFilters';

/**
 * Ids count from 0 in each market, so the same selectionId occurs in several. A marketId differs
 * from its key, so a mix-up of the two shows. What more holds comes last and replaces the
 * defaults, even the selections.
 */
const marketOf = (key: string, count: number, more: Partial<QuickBetsMarket> = {}): QuickBetsMarket => ({
  key,
  marketId: `7.${key}`,
  marketName: key,
  type: 'TwoByOne',
  selections: Array.from({ length: count }, (_, index) => ({
    key: `${key}-${index}`,
    selectionId: index,
    selectionName: `${key} ${index}`,
  })),
  ...more,
});
const tabOf = (markets: QuickBetsMarket[], filters?: QuickBetsTab['filters']): QuickBetsTab => ({
  title: 'Game',
  markets,
  filters,
});

function rowsOf(selectedTab: QuickBetsTab, more: Partial<Parameters<typeof buildQuickBetsRows>[0]> = {}) {
  return buildQuickBetsRows({
    selectedTab,
    isShowMoreSelectionsExpanded: () => false,
    toggleShowMoreSelections: () => undefined,
    ...more,
  });
}
const keysOf = (...args: Parameters<typeof rowsOf>) => rowsOf(...args).map(({ key }) => key);

describe('filters', () => {
  const minute = (key: string, ...selectionIds: number[]) => ({ key, label: key, selectionIds });
  const plain = tabOf([marketOf('a', 2)]);
  // An empty filter list counts as no filters, so this tab has to come back unchanged.
  const withNoneToChoose = tabOf([marketOf('a', 2)], []);
  // Both markets have a selection 0, but only a has 1 and 2. So early keeps two of a and one of b,
  // late leaves b out, and place 2 lies past the last filter. The ids of early are given as 2, 0
  // to show that the market's own order stays.
  const filtered = tabOf([marketOf('a', 3), marketOf('b', 1)], [minute('early', 2, 0), minute('late', 1)]);

  test.each([
    [0, ['a-0', 'a-2', 'b-0']],
    [1, ['a-1']],
    [2, []],
  ])('the one at place %i keeps its selections, and no market without any', (index, selections) => {
    const [first, second, other] = getFilteredTabs([plain, filtered, withNoneToChoose], index);
    expect([first, other]).toEqual([plain, withNoneToChoose]);
    expect(second?.markets.flatMap((market) => market.selections.map(({ key }) => key))).toEqual(selections);
    // flatMap leaves no trace of a market with an empty list, so the line above can't show one
    // that stayed behind.
    expect(second?.markets.every((market) => market.selections.length > 0)).toBe(true);
  });

  test('markets without prices leave every tab', () => {
    const tabs = [plain, filtered];
    // With nothing to leave out the same array comes back, not a copy.
    expect(filterTabsByMarketWithPrices(tabs, [])).toBe(tabs);
    const left = filterTabsByMarketWithPrices(tabs, ['7.a']).map(({ markets }) => markets.map(({ key }) => key));
    expect(left).toEqual([[], ['b']]);
  });
});

describe('rows', () => {
  const group = ['a', 'b', 'c'].map((key) => marketOf(key, 1, { aggregateKey: 'batter', type: 'AnyByOneCompact' }));
  const together = [
    'market-header-a',
    'market-suspended-a',
    'a-selections-0',
    'b-selections-0',
    'c-selections-0',
    'c-spacer',
  ];
  const apart = ['a', 'b', 'c'].flatMap((key) => [
    `market-header-${key}`,
    `market-suspended-${key}`,
    `${key}-selections-0`,
    `${key}-spacer`,
  ]);

  test.each([
    ['NBA', undefined, together],
    ['MLB', { batterUpTemplate: true }, together],
    ['MLB', { batterUpTemplate: false }, apart],
    ['MLB', undefined, apart],
  ])('%s with %o: markets of one player stand together or apart', (competition, quickBetsMLBFlag, keys) => {
    expect(keysOf(tabOf(group), { competition, quickBetsMLBFlag })).toEqual(keys);
  });

  test('a group can be combined when one of its markets can, and knows its ends', () => {
    const rows = rowsOf(tabOf(group), { competition: 'NBA', sgmMarketIds: ['7.b'] });
    // Only b is in sgmMarketIds, yet the header stands on the row of a: the first of a group
    // answers for all of it.
    expect(rows[0]).toMatchObject({ type: RowType.MarketHeader, isSGPMarket: true });
    const ends = rows.flatMap((row) =>
      row.type === RowType.AnyByOneCompact ? [[row.isFirstAggregateMarketRow, row.isLastAggregateMarketRow]] : [],
    );
    expect(ends).toEqual([
      [true, false],
      [false, false],
      [false, true],
    ]);
  });

  test.each([
    ['TwoByOne', false, 3, true],
    ['TwoByOne', true, 5, true],
    ['AnyByOneWithLabel', false, 5, false],
  ])('%s, all shown: %s: %i selections', (type, isExpanded, count, hasToggle) => {
    // Five selections against a limit of 3: closed, 3 show; expanded, all 5 do, and the button
    // stays to close them again. AnyByOneWithLabel isn't among the templates that may be cut.
    const tab = tabOf([marketOf('a', 5, { type, displayLimit: 3 })]);
    const rows = rowsOf(tab, { isShowMoreSelectionsExpanded: () => isExpanded });
    expect(rows.flatMap((row) => ('selections' in row ? row.selections : []))).toHaveLength(count);
    // The button is the row whose key is the bare market key.
    expect(rows.some(({ key }) => key === 'a')).toBe(hasToggle);
  });

  test('only the first market under a filter bar has space above; one without selections has no rows', () => {
    const filters = [{ key: 'q1', label: 'Q1', selectionIds: [] }];
    const keys = keysOf(tabOf([marketOf('a', 1), marketOf('none', 0), marketOf('b', 1)], filters));
    expect(keys.filter((key) => key.endsWith('-topspacer'))).toEqual(['a-topspacer']);
    expect(keys.filter((key) => key.includes('none'))).toEqual([]);
  });

  test('a price of a grid stands between the names of its line and its column, whatever else is missing', () => {
    const offered = [
      ['41.5', 'Under'],
      ['44.5', 'Over'],
      ['44.5', 'Under'],
      ['47.5', 'Push'],
    ] as const;
    const selections = offered.map(([selectionName, shortSelectionName], selectionId) => ({
      key: String(selectionId),
      selectionId,
      selectionName,
      shortSelectionName,
    }));
    const grid = rowsOf(tabOf([marketOf('a', 0, { type: 'AnyByAnyWithLabel', selections })])).find(
      ({ type }) => type === RowType.AnyByAnyGrid,
    );
    const [, first, second, third] = selections;
    // Three lines give 2 * 12 + 16 + 48 * 3 = 184. A line's cells end with its last price, so 41.5
    // has two cells for three columns.
    expect(grid).toMatchObject({
      size: 184,
      columns: ['Over', 'Under', 'Push'],
      lines: [
        { label: '41.5', cells: [undefined, selections[0]] },
        { label: '44.5', cells: [first, second] },
        { label: '47.5', cells: [undefined, undefined, third] },
      ],
    });
  });
});

/**
 * One more character makes 120, the longest text expected to stay whole. A space or full stop at
 * the cut gives way to the dots. Two texts count as cut even when short, and the first is shown.
 */
const long = 'x'.repeat(119);
test.each([
  [[`${long}x`], `${long}x`, false],
  [[`${long}xy`], `${long}x...`, true],
  [[`${long} yes`], `${long}...`, true],
  [[`${long}. More`], `${long}...`, true],
  [['One.', 'Two.'], 'One...', true],
])('texts on a market are cut to one that ends in three dots', (blurbs, shown, isCut) => {
  expect([cutBlurb(blurbs), needsCutting(blurbs)]).toEqual([shown, isCut]);
});
