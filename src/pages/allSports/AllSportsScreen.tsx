/*
 * Frames the menu with the banner for joining and the page's SEO tags, which don't wait for the
 * content's code.
 */
import { SEOTags } from '#/design-system/sportsbook/seo/SEOTags';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { AllSportsSkeleton } from './AllSportsSkeleton';

/**
 * The import inside the function keeps the content out of this module's own load. AllSportsContent
 * shows the same skeleton while its data loads, so the two waits look like one.
 */
const AllSportsContent = lazyPart(async () => (await import('./AllSportsContent')).default, {
  Loading: AllSportsSkeleton,
  isIndispensable: true,
});

/** The way to every sport. */
const AllSportsScreen = () => (
  <QVScreenBase>
    <QVScreenBaseBody>
      <JoinNowBanner />
      <SEOTags seoRecords={{ page: QVLocalisedString('sidebar.allSports.seo') }} pageSEOId="page" />
      <AllSportsContent />
    </QVScreenBaseBody>
  </QVScreenBase>
);
export default AllSportsScreen;
