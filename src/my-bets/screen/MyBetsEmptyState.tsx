import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useStateSelector } from '#/store/useStateSelector';

type Tab = 'active' | 'settled' | 'saved';
const tabsByTitle: Readonly<Record<string, Tab>> = { Settled: 'settled', Saved: 'saved' };
const tabOf = (title: string | undefined): Tab => tabsByTitle[title ?? ''] ?? 'active';

const getMyBetsTitleCopy = (title: string | undefined): CopyKey => `emptyState.myBets.${tabOf(title)}Title`;

const getMyBetsSubtitleCopy = (title: string | undefined, hasSession: boolean): CopyKey =>
  `emptyState.myBets.${tabOf(title)}${hasSession ? 'LoggedInSubtitle' : 'LoggedOutSubtitle'}`;

/** A tab without bets leads to where there are some: the sports, or the log-in. */
export function MyBetsEmptyState({ tabTitle }: { tabTitle: string | undefined }) {
  const hasSession = useStateSelector(isLoggedIn);
  return (
    <ScreenEmptyState
      icon="emptyStateCoupons"
      titleCopy={getMyBetsTitleCopy(tabTitle)}
      subtitleCopy={getMyBetsSubtitleCopy(tabTitle, hasSession)}
      buttonCopy={hasSession ? 'emptyState.myBets.browse' : 'emptyState.myBets.login'}
      buttonRouteName={hasSession ? RouteNames.ALL_SPORTS : RouteNames.LOGIN}
    />
  );
}
