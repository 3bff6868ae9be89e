import { expect, test } from 'vitest';
import { enrichBoxScoreGroups } from './playerMarketGroups';
import { boxscoreConfigToTableGroupConfigs } from './tables';

const rowOf = (id: string, stats?: Record<string, number>) => ({ id, key: `row-${id}`, stats });
const marketOf = (marketId: string) => ({ marketId, title: marketId, selections: [{ selectionId: 1 }] });
const markets = {
  groups: [
    { type: 'OVER_UNDER', label: 'Over/Under' },
    { type: 'SINGLE', label: 'To Record' },
  ],
  groupMap: {
    OVER_UNDER: { '1': { markets: ['a', 'b', 'c'].map(marketOf) }, '2': { markets: [] } },
    SINGLE: { '3': { markets: [marketOf('d')] } },
  },
  displayLimit: 2,
};

test('each player has their markets by kind, as many as may show; who has none has no markets at all', () => {
  const { players = [] } = enrichBoxScoreGroups({ players: ['1', '2', '3'].map((id) => rowOf(id)) }, markets);
  const shown = players.map(({ marketGroups }) =>
    Object.values(marketGroups ?? {}).map(({ label, markets: own }) => [label, own.map(({ marketId }) => marketId)]),
  );
  expect(shown).toEqual([[['Over/Under', ['a', 'b']]], [], [['To Record', ['d']]]]);
  expect(players[1]?.marketGroups).toBeUndefined();
});

test('the league decides which tables there are; one without players is left out', () => {
  const columns = [{ key: 'yards', label: 'YDS' }];
  const config = {
    groups: ['rushing', 'passing', 'kicking', 'punting'].map((key) => ({ key, label: key, columns })),
  };
  const groups = {
    passing: [rowOf('1', { yards: 0 }), rowOf('2')],
    rushing: [rowOf('1')],
    kicking: [rowOf('2')],
    blocks: [rowOf('1')],
  };
  const tables = boxscoreConfigToTableGroupConfigs(
    config,
    () => null,
    groups,
    ({ id }) => id === '1',
  );
  expect(tables?.map(({ key, rows, size }) => [key, rows.length, size])).toEqual([
    ['rushing', 1, 52],
    ['passing', 1, 52],
  ]);
  const [player, yards] = tables?.[1]?.columns ?? [];
  expect(groups.passing.map((row) => yards?.getStat?.(row))).toEqual([0, undefined]);
  expect(groups.passing.map((row) => player?.describeStats?.(row))).toEqual(['YDS 0', 'YDS -']);
  expect(
    boxscoreConfigToTableGroupConfigs(
      undefined,
      () => null,
      groups,
      () => true,
    ),
  ).toBeUndefined();
});
