import { describe, expect, it } from 'vitest';
import type { CopyTree } from './copyLookup';
import LocalisedString, { kitCopyTree } from './LocalisedString';
import { copyTree } from './QVLocalisedString';

const textsOf = (tree: CopyTree, path = ''): [key: string, text: string][] =>
  Object.entries(tree).flatMap(([segment, node]) =>
    typeof node === 'string' ? [[path + segment, node]] : textsOf(node, `${path}${segment}.`),
  );

describe.each([
  ['app', copyTree],
  ['kit', kitCopyTree],
])('the %s texts', (_, tree) => {
  const texts = textsOf(tree);

  it('are all there', () => {
    // A round robin's receipt has no to-win label.
    const empty = texts.filter(([, text]) => text === '').map(([key]) => key);
    expect(empty).toEqual(tree === kitCopyTree ? ['betReceipt.betRows.roundRobin.win'] : []);
  });

  it('name each placeholder once, in balanced braces', () => {
    const broken = texts.filter(([, text]) => {
      const names = text.match(/(?<=\{)\w+(?=\})/g) ?? [];
      return new Set(names).size !== names.length || /[{}]/.test(text.replace(/\{\w+\}/g, ''));
    });
    expect(broken).toEqual([]);
  });

  it('never read like a key', () => {
    const keyLike = texts.filter(([key, text]) => text === key || /^[a-z]+([A-Z_][A-Za-z]+)+$/.test(text));
    expect(keyLike).toEqual([]);
  });
});

it('says the same in the kit as in the app where both hold a text under one path', () => {
  const appTexts = new Map(textsOf(copyTree));
  const different = textsOf(kitCopyTree.betslip).filter(([key, text]) => (appTexts.get(key) ?? text) !== text);
  expect(different).toEqual([]);
});

it('looks texts up in the tree that is asked', () => {
  expect(QVLocalisedString('betReceipt.single.summary.toWin')).toBe('To win');
  expect(LocalisedString('betReceipt.single.summary.toWin')).toBe('Potential winnings');
  expect(LocalisedString('betReceipt.betRows.roundRobin.win')).toBe('');
  expect(Object.values(QVLocalisedString('tabs.tabNavigator.excludedPages'))).toEqual([
    'football',
    'baseball',
    'basketball',
    'ice-hockey',
  ]);
  const placeBet = { one: 'betNow.placeBet.one', other: 'betNow.placeBet.other' } as const;
  expect(QVLocalisedString({ quantity: 2, ...placeBet }, { totalWager: '12.50', wageredBetCount: 2 })).toBe(
    'Place 2 bets for $12.50',
  );
});
