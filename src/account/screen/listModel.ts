import { SupportedLinkTypes } from '#/store/static/linkTypes';
import { type ListRow, VM } from './listRows';
import type { AccountLinkGroups, AccountLinkItem } from '../links/nativeLinksConfig';

function createLinkRow({ title, route, absolutePath, newButton }: AccountLinkItem): ListRow {
  if (absolutePath === undefined) return { kind: VM.AccountLinks, title, route, ...(newButton && { newButton }) };
  return {
    kind: VM.AbsoluteLink,
    linkDetails: {
      id: 1,
      linkType: SupportedLinkTypes.EXTERNAL,
      linkIdentifier: { url: absolutePath, options: { title } },
    },
  };
}

/** Puts the divider between the parts, not after the last. */
const join = (parts: readonly ListRow[][], divider: ListRow) =>
  parts.flatMap((part, index) => (index === 0 ? part : [divider, ...part]));

const createLinkRows = (groups: AccountLinkGroups) =>
  join(
    Array.from(groups, ([title, items]) => [
      { kind: VM.AccountLinksHeader, title },
      ...join(
        items.map((item) => [createLinkRow(item)]),
        { kind: VM.Separator, isFullLength: false },
      ),
    ]),
    { kind: VM.GroupSpacer },
  );

export const createVIPSection = (isVIP: boolean): ListRow[] =>
  isVIP ? [{ kind: VM.GroupSpacer }, { kind: VM.VIPList }] : [];

interface ListModelInput {
  isVIP: boolean;
  links: AccountLinkGroups;
  /** The web site has a footer of its own. */
  hasFooter: boolean;
}

export const createListModel = ({ isVIP, links, hasFooter }: ListModelInput): ListRow[] => [
  { kind: VM.AccountBalance },
  { kind: VM.GenerosityBalances },
  ...createVIPSection(isVIP),
  { kind: VM.GroupSpacer },
  ...createLinkRows(links),
  { kind: VM.GroupSpacer },
  { kind: VM.AccountLogout },
  ...(hasFooter ? [{ kind: VM.AccountResponsibleGaming } as const] : []),
];
