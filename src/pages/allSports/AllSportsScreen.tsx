import { lazy, Suspense } from 'react';
import { SEOTags } from '#/design-system/sportsbook/seo/SEOTags';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { AllSportsSkeleton } from './AllSportsSkeleton';

const AllSportsContent = lazy(() => import('./AllSportsContent'));

/** The way to every sport. */
const AllSportsScreen = () => (
  <QVScreenBase>
    <QVScreenBaseBody>
      <JoinNowBanner />
      <SEOTags seoRecords={{ page: QVLocalisedString('sidebar.allSports.seo') }} pageSEOId="page" />
      <Suspense fallback={<AllSportsSkeleton />}>
        <AllSportsContent />
      </Suspense>
    </QVScreenBaseBody>
  </QVScreenBase>
);
export default AllSportsScreen;
