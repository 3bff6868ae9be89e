import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { PageHeader } from '#/navigation/headers/PageHeader';
import { PageLoadingSkeleton } from '../dataDriven/components/pageSkeletons';
import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { LiveContent } from '../earlier/LiveContent';

/** All that is on, as the gateway lays it out. */
const LiveNow20ScreenContent = () => (
  <DataDrivenPage endpoint={PageContentRoutes.LIVENOW} routeName={RouteNames.LIVE} Loading={<PageLoadingSkeleton />} />
);

/** What is on right now. */
export default function LiveScreen() {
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
