import type { CopyKey } from '#/config/copy/QVLocalisedString';

type Tab = 'active' | 'settled' | 'saved';
const tabsByTitle: Readonly<Record<string, Tab>> = { Settled: 'settled', Saved: 'saved' };
const tabOf = (title: string | undefined): Tab => tabsByTitle[title ?? ''] ?? 'active';

export const getMyBetsTitleCopy = (title: string | undefined): CopyKey => `emptyState.myBets.${tabOf(title)}Title`;

export const getMyBetsSubtitleCopy = (title: string | undefined, isLoggedIn: boolean): CopyKey =>
  `emptyState.myBets.${tabOf(title)}${isLoggedIn ? 'LoggedInSubtitle' : 'LoggedOutSubtitle'}`;
