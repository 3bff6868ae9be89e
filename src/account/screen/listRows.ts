import type { RouteName } from '#/config/routes/routeNames';
import type { LinkDetails } from '#/store/static/linkTypes';

/** The kinds of rows on the account screen. Some are drawn by other screens or belong to products of their own. */
export enum VM {
  AccountBalance,
  AccountAddWithdrawFunds,
  AccountCasinoBonus,
  AccountRacingBonus,
  AccountBonusBetBonus,
  AccountLinksHeader,
  AccountRewardsHeader,
  AccountLinks,
  AccountLogout,
  AccountResponsibleGaming,
  GenerosityBalances,
  VIPList,
  GroupSpacer,
  Separator,
  SectionSpace,
  AbsoluteLink,
  AccountProfitBoostBonus,
  AccountLiveProfitBoostBonus,
  AccountBonus,
  AccountNoSweatBonus,
  AccountBetBackTokenBonus,
}

export interface RouteLinkRow {
  kind: VM.AccountLinks;
  title: string;
  route: RouteName;
  newButton?: true;
}

export interface AbsoluteLinkRow {
  kind: VM.AbsoluteLink;
  linkDetails: LinkDetails;
}

export type ListRow =
  | RouteLinkRow
  | AbsoluteLinkRow
  | { kind: VM.AccountLinksHeader; title: string }
  | { kind: VM.Separator; isFullLength: boolean }
  | { kind: Exclude<VM, VM.AccountLinks | VM.AbsoluteLink | VM.AccountLinksHeader | VM.Separator> };

const fixedKeys: Partial<Record<VM, string>> = {
  [VM.AccountBalance]: 'account-balance',
  [VM.AccountCasinoBonus]: 'account-casino-bonus',
  [VM.AccountRacingBonus]: 'account-racing-bonus',
  [VM.AccountBonusBetBonus]: 'account-bonus-bets-bonus',
  [VM.AccountLogout]: 'account-logout',
  [VM.AccountResponsibleGaming]: 'account-responsible-gaming',
  [VM.GenerosityBalances]: 'account-bonuses',
  [VM.AccountProfitBoostBonus]: 'account-profit-boosts-bonus',
};
const keyedByPosition: readonly VM[] = [
  VM.AccountLinksHeader,
  VM.AccountRewardsHeader,
  VM.GroupSpacer,
  VM.Separator,
  VM.SectionSpace,
];

export function getRowKey(row: ListRow, index: number): string {
  if (row.kind === VM.AccountLinks) return `link${row.route}`;
  if (row.kind === VM.AbsoluteLink) return `link${row.linkDetails.linkIdentifier?.url}`;
  return keyedByPosition.includes(row.kind) ? String(index) : (fixedKeys[row.kind] ?? '');
}
