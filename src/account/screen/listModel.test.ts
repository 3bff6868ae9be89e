import { expect, test } from 'vitest';
import { createListModel } from './listModel';
import { getRowKey, VM } from './listRows';
import type { AccountLinkGroups } from '../links/nativeLinksConfig';

const oneLink: AccountLinkGroups = new Map([['Support', [{ title: 'Help', route: 'support' }]]]);
const twoGroups: AccountLinkGroups = new Map([
  ...oneLink,
  [
    'Legal',
    [
      { title: 'Terms', route: 'terms', absolutePath: 'https://quorvel.example/terms' },
      { title: 'Privacy', route: 'privacy', newButton: true },
    ],
  ],
]);

test.each([
  [
    'one link, in the app',
    { isVIP: false, links: oneLink, hasFooter: true },
    'AccountBalance GenerosityBalances GroupSpacer AccountLinksHeader AccountLinks GroupSpacer AccountLogout AccountResponsibleGaming',
  ],
  [
    'two groups for a VIP, on the web',
    { isVIP: true, links: twoGroups, hasFooter: false },
    'AccountBalance GenerosityBalances GroupSpacer VIPList GroupSpacer AccountLinksHeader AccountLinks GroupSpacer AccountLinksHeader AbsoluteLink Separator AccountLinks GroupSpacer AccountLogout',
  ],
])('the rows of %s', (_name, input, kinds) => {
  const rows = createListModel(input);
  expect(rows.map(({ kind }) => VM[kind]).join(' ')).toBe(kinds);
  expect(new Set(rows.map(getRowKey)).size).toBe(rows.length);
});
