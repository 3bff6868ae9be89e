/*
 * Shows a custom page from its store entry, while a hook requests the layout and is given the
 * action that stores it under the page's id. Until an entry exists the title is empty, the tab
 * undefined and the tab count 0, and what is derived from them must bear that. The selected tab
 * names the event of the featured game, and the media found for it decide between game and
 * promotions. Title, tab name and SEO records feed the navigation title, the footer and the SEO
 * tags.
 */
import { AnalyticsTabsModuleKey } from '#/analytics';
import { isNative } from '#/config/platform/platformChecks';
import { getSeoTextToDisplay, SEOFooter } from '#/design-system/sportsbook';
import { StarPlayerCarousel, useStarPlayerCarousel } from '#/live/players/StarPlayerCarousel';
import { SetNavTitle } from '#/navigation/headers/SetNavTitle';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { useStateSelector } from '#/store/useStateSelector';
import { FeaturedGame } from '../managed/featuredGame/FeaturedGame';
import { getSelectedTab, ManagedPage } from '../managed/ManagedPage';
import { Placeholders, SEO_PAGE_TYPES } from '../managed/seoVocabulary';
import { useCompetitorsMarkup } from '../managed/useCompetitorsMarkup';
import { useGetContentManagedPage } from '../managed/useGetContentManagedPage';
import { unique } from '../model/cards/couponRows';
import { getCustomPage, receiveCustomPageLayout } from '../model/customPageContentSlice';
import { useCustomPageGame } from './useCustomPageGame';
import { useLogContentLoadedForCustomPage } from './useLogContentLoadedForCustomPage';

/** "NFL: Futures Betting Odds"; some pages and tabs go by the title alone. */
function pageHeaderTitle(
  title: string | undefined,
  pageId: string,
  tabName: string,
  numberOfTabs: number,
  isDefaultTab: boolean,
): string {
  if (!title) return '';
  const { SEOTitle, excludedTabs, excludedPages } = QVLocalisedString('tabs.tabNavigator');
  // The tab name and the page id are each compared with both lists together, so one hit in either
  // is enough.
  const isPlain = [...Object.values(excludedTabs), ...Object.values(excludedPages)].some(
    (name) => name === tabName || name === pageId,
  );
  if (isPlain) return title;
  // With three tabs, title 'NFL' and tab 'Futures' give 'NFL: Futures' followed by SEOTitle. On
  // the default tab, or when there is just one, the tab name is left out.
  return numberOfTabs > 1 && !isDefaultTab ? `${title}: ${tabName} ${SEOTitle}` : `${title} ${SEOTitle}`;
}

const pageWithoutFooter = 'oddsboosts';

/** The page as the content service lays it out. */
export function CustomCMSPageContent({ customPageId }: { customPageId: string }) {
  const { tab: routeTab } = useScreenRouteParams<{ tab?: string }>();
  const entry = useStateSelector(({ cache }) => getCustomPage(cache.customPageContent, customPageId));
  const { error, retry } = useGetContentManagedPage(
    { customPageId },
    receiveCustomPageLayout(customPageId, routeTab),
    entry !== undefined,
  );
  const hasStars = useStarPlayerCarousel(customPageId);
  const schemaMarkupParams = useCompetitorsMarkup({ competitionIds: entry?.competitionIds });
  const tab = entry && getSelectedTab(entry).tab;
  // Number(undefined) is NaN, which || turns into undefined where ?? would keep it. '' and '0' end
  // as undefined too, and '512' gives 512.
  const eventId = Number(tab?.dataVizEventId) || undefined;
  // Covers the events of all tabs, not just the open one. A tab without a usable id gives an empty
  // array, which flatMap drops: ids '512', none and '640' give [512, 640].
  const page = {
    eventTypeId: entry?.eventTypeId,
    eventIds: entry && unique(entry.tabs.tabRecords.flatMap(({ dataVizEventId }) => Number(dataVizEventId) || [])),
  };
  // An undefined media still lets the event id through and shows no promotions; an empty list
  // withholds the game and shows them. The two tests on media below must stay opposites, or game
  // and promotions could appear together.
  const { media, mediaTypes, choice } = useCustomPageGame(customPageId, eventId, page);
  const tabName = tab?.title ?? '';
  useLogContentLoadedForCustomPage({ eventId, media: mediaTypes, tabName });
  // While this is empty no SetNavTitle is drawn, so a blank title doesn't replace the one from the
  // route.
  const title = entry?.title ?? '';
  const { seoRecords, pageSEOId } = entry ?? {};
  // The SEO text found for the page or tab comes first. The default wording fills in only for null
  // or undefined, with the title standing for both sport and competition.
  const footer =
    getSeoTextToDisplay(seoRecords, tab?.seo, pageSEOId) ??
    QVLocalisedString('seoFooter.default', { sportName: title, competitionName: title });
  const numberOfTabs = entry?.tabs.tabRecords.length ?? 0;
  return (
    <>
      {title && (
        <SetNavTitle
          // What search engines like to read is for the browser's tab: the header has no room for it.
          title={
            isNative
              ? title
              : pageHeaderTitle(title, customPageId, tabName, numberOfTabs, entry?.defaultTab === entry?.selectedTab)
          }
          headerTitle={title}
        />
      )}
      <ManagedPage
        entry={entry}
        contentKey="cache.customPageContent"
        contentId={customPageId}
        analyticsModuleKey={AnalyticsTabsModuleKey.CUSTOM_EVENT_TAB}
        error={error}
        onRetry={() => void retry()}
        gameId={media?.length === 0 ? undefined : eventId}
        drawGame={(id) => <FeaturedGame eventId={id} page={page} choice={choice} />}
        top={
          <>
            {media?.length === 0 && <PagePromotions customPageId={customPageId} />}
            {hasStars && (
              <StarPlayerCarousel
                title={QVLocalisedString('featuredPlayers.sectionTitle')}
                players={entry?.starPlayers}
                competition={customPageId}
              />
            )}
          </>
        }
        footer={customPageId === pageWithoutFooter ? undefined : <SEOFooter text={footer} />}
        seo={{
          seoRecords,
          pageSEOId,
          pageType: SEO_PAGE_TYPES.CUSTOM_PAGE,
          placeholders: { [Placeholders.COMPETITION_NAME]: title, [Placeholders.TAB_NAME]: tabName },
          schemaMarkupParams,
        }}
      />
    </>
  );
}
