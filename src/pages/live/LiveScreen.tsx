/*
 * Shows the live page in one of two forms, chosen by a flag: laid out by the gateway, or the
 * earlier content below a banner for joining. In the gateway's form the page reports its actions
 * here, and when tab data arrives the highest count is written to the store's in-play count.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { PageHeader } from '#/navigation/headers/PageHeader';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { PageLoadingSkeleton } from '../dataDriven/components/pageSkeletons';
import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import type { OnScreenAction } from '../dataDriven/screenState/createScreenStateHolder';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { LiveContent } from '../earlier/LiveContent';
import { inPlayCountActions } from '../model/inPlayCountSlice';

/** All that is on, as the gateway lays it out. */
function LiveNow20ScreenContent() {
  const dispatch = useStoreDispatch();
  // The count that other pages show is asked for less often than these tabs, one of which has all the games.
  const takeOverCount: OnScreenAction = ({ type }, { tabBarData }) => {
    // Leaves out tabs without a count but keeps a count of 0: 9, undefined and 0 give [9, 0].
    const counts = tabBarData?.tabs.flatMap(({ count }) => count ?? []) ?? [];
    // Math.max of no numbers is -Infinity, which must not get into the store.
    if (type !== 'receiveTabBarDataAction' || counts.length === 0) return;
    // The highest rather than the sum, which would count games twice that are under several tabs.
    dispatch(inPlayCountActions.receiveInPlayCount({ counter: Math.max(...counts) }));
  };
  return (
    <DataDrivenPage
      endpoint={PageContentRoutes.LIVENOW}
      routeName={RouteNames.LIVE}
      Loading={<PageLoadingSkeleton />}
      onAction={takeOverCount}
    />
  );
}

/** What is on right now. */
export default function LiveScreen() {
  // Decides the frame's width as well as the body, so the two change together.
  const isLaidOutByGateway = useFeatureFlag(Flag.TRAVOK_LIVE_NOW_2_0);
  return (
    <QVScreenBase spansWindow={isLaidOutByGateway}>
      <QVScreenBaseHeader>
        <PageHeader title={QVLocalisedString('pageTitlesWeb.live')} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        {isLaidOutByGateway ? (
          <LiveNow20ScreenContent />
        ) : (
          <>
            <JoinNowBanner />
            <LiveContent />
          </>
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
