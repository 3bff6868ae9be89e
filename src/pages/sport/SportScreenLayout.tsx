/*
 * Requests the content-managed page of one sport and renders it from the store, not from the
 * answer itself. The answer passes through receive, and the entry selected under the sport's id
 * then feeds the tabs, the footer and the SEO texts. As long as there is no entry, ManagedPage is
 * given undefined, along with any error and a way to retry.
 */
import { AnalyticsTabsModuleKey } from '#/analytics';
import { getSeoTextToDisplay, SEOFooter } from '#/design-system/sportsbook';
import { SetNavTitle } from '#/navigation/headers/SetNavTitle';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { useStateSelector } from '#/store/useStateSelector';
import { getSelectedTab, ManagedPage } from '../managed/ManagedPage';
import { Placeholders, SEO_PAGE_TYPES } from '../managed/seoVocabulary';
import { useCompetitorsMarkup } from '../managed/useCompetitorsMarkup';
import { useGetContentManagedPage } from '../managed/useGetContentManagedPage';
import { receiveSportPageLayout } from '../model/sportCMPContentSlice';

interface SportScreenLayoutProps {
  eventTypeId: number;
  eventTypeName: string;
}

/** The games and futures of one sport. */
export default function SportScreenLayout({ eventTypeId, eventTypeName }: SportScreenLayoutProps) {
  const { tab: routeTab } = useScreenRouteParams<{ tab?: string }>();
  const entry = useStateSelector((state) => state.sportCMPContent[eventTypeId]);
  // The store's name wins; until it is there, the name that was passed in serves for the title,
  // the footer and the placeholders.
  const sportName = useStateSelector((state) => state.static.eventTypes[eventTypeId]?.mappedName ?? eventTypeName);
  const receive = receiveSportPageLayout(routeTab);
  // For sport 1 without an entry, the answer goes on with page.eventTypeId set to 1, whatever it
  // says itself; with an entry it goes on unchanged. The last argument tells the hook whether an
  // entry exists, and turns false again when the store is emptied.
  const { error, retry } = useGetContentManagedPage(
    { eventTypeId },
    // An empty answer doesn't say whose it is: it counts as long as there is no other.
    (document) => receive(entry ? document : { ...document, page: { ...document.page, eventTypeId } }),
    entry !== undefined,
  );
  const schemaMarkupParams = useCompetitorsMarkup({ eventTypeId });
  // Undefined until there is an entry, which is why the tab's title and SEO are read with care
  // below.
  const tab = entry && getSelectedTab(entry).tab;
  const { seoRecords, pageSEOId } = entry ?? {};
  // A text from the records comes first, and only null or undefined leads to the general one.
  // There the sport's name also fills the competition's place, since no competition is chosen on
  // this page.
  const footer =
    getSeoTextToDisplay(seoRecords, tab?.seo, pageSEOId) ??
    QVLocalisedString('seoFooter.sport.tab', { sportName, competitionName: sportName, tabName: tab?.title ?? '' });
  return (
    <>
      <SetNavTitle title={sportName} />
      <ManagedPage
        entry={entry}
        contentKey="sportCMPContent"
        contentId={eventTypeId}
        analyticsModuleKey={AnalyticsTabsModuleKey.SPORTS_TAB}
        error={error}
        onRetry={() => void retry()}
        top={<PagePromotions eventTypeId={eventTypeId} />}
        footer={<SEOFooter text={footer} />}
        seo={{
          seoRecords,
          pageSEOId,
          pageType: SEO_PAGE_TYPES.SPORT,
          placeholders: { [Placeholders.SPORT_NAME]: sportName, [Placeholders.TAB_NAME]: tab?.title ?? '' },
          schemaMarkupParams,
        }}
      />
    </>
  );
}
