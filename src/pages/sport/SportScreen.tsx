/*
 * Turns the sport's name in the route into an id and picks one of three results: not found for an
 * unknown name, a page laid out by the gateway, or the app's own layout. SportContent makes the
 * choice inside the frame, beneath the join banner, so both stay in place when the sport changes.
 * The gateway's page is limited to native apps and to sports that a flag or an experiment lets in.
 * Each of the two pages has a skeleton of its own for the wait.
 */
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Box } from '#/design-system/talvora';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { SportPageTabsLoadingSkeleton } from '../dataDriven/components/pageSkeletons';
import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { PromotionCarouselSkeleton } from '#/rewards/promotions/carousel/PromoCarouselList';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';

/** Whether the gateway lays out the sport's page. */
function useSportPageV2(eventTypeId: number | undefined): boolean {
  // Both flags are read ahead of the early return, since hooks have to run in the same order on
  // each render.
  const experiment = useFeatureFlag(Multivariant.BRINDY_SPORT_PAGE_V2);
  const hasTennisPage = useFeatureFlag(Flag.PORRIN_SPORTS_PAGE_V2);
  // Off the native apps, or without an id, the flags have no say.
  if (!isNative || !eventTypeId) return false;
  // Either condition is enough. Tennis can come in by its own flag or by the experiment; another
  // sport needs a truthy entry under its id in supportedEventTypeIds. An experiment without that
  // map lets nothing in.
  return (
    (hasTennisPage && eventTypeId === EventTypeId.TENNIS) ||
    Boolean(experiment && experiment.supportedEventTypeIds?.[eventTypeId])
  );
}

/** A sport's page before anything of it is known: its offers, tabs, filters and markets. */
const SportScreenLoadingSkeleton = () => (
  <Box flex={1} overflow="hidden">
    <Box flexShrink={0}>
      <Box bg="coreBlueD3">
        <PromotionCarouselSkeleton />
      </Box>
      <SportPageTabsLoadingSkeleton />
    </Box>
  </Box>
);

/**
 * The import sits inside a function, so the layout's code isn't pulled in along with this
 * screen's; the market skeleton is shown while it loads.
 */
const SportScreenLayout = lazyPart(async () => (await import('./SportScreenLayout')).default, {
  Loading: MarketListSkeleton,
  isIndispensable: true,
});

/** The sport as the gateway lays it out. */
const SportScreenV2Content = ({ eventTypeId }: { eventTypeId: number }) => (
  <DataDrivenPage
    endpoint={PageContentRoutes.SPORTPAGE}
    routeName={RouteNames.SPORT}
    queryParams={{ eventTypeId: String(eventTypeId) }}
    whitelist={[RouteNames.DDUI_MODAL]}
    Loading={<SportScreenLoadingSkeleton />}
    mayBeUnknown
  />
);

function SportContent({ eventTypeName }: { eventTypeName: string }) {
  // Undefined for a name that belongs to no sport. The next hook accepts that, so the check for it
  // can wait until all hooks have run.
  const eventTypeId = useGetEventFromEventTypeUrl(eventTypeName)?.eventTypeId;
  const isLaidOutByGateway = useSportPageV2(eventTypeId);
  // Has to come before both pages: from here on the id is a number, as they require.
  if (!eventTypeId) return <PageNotFound />;
  if (isLaidOutByGateway) return <SportScreenV2Content eventTypeId={eventTypeId} />;
  return <SportScreenLayout eventTypeId={eventTypeId} eventTypeName={eventTypeName} />;
}

/** One sport. */
export default function SportScreen() {
  // The name also serves as the key of SportContent: going from soccer to tennis mounts it anew,
  // so no state of the first sport is carried into the second.
  const { eventTypeName = '' } = useScreenRouteParams<{ eventTypeName?: string }>();
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <JoinNowBanner />
        <Column fill>
          {/* Another sport is another page. */}
          <SportContent key={eventTypeName} eventTypeName={eventTypeName} />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
