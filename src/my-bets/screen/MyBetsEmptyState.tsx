import { isLoggedIn } from '#/config/session/sessionSelectors';
import { RouteNames } from '#/config/routes/routeNames';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useStateSelector } from '#/store/useStateSelector';
import { getMyBetsSubtitleCopy, getMyBetsTitleCopy } from './emptyStateCopy';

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
