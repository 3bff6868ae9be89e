import type { ReactNode } from 'react';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text, type TextProps } from '#/design-system/sportsbook/text/Text';
import { ContentHeader, ContentHeaderVariant } from '#/content-components/headers/ContentHeader';
import { MarketHeaderLoadingSkeleton } from '#/content-components/marketLoading/MarketHeaderLoadingSkeleton';
import { MarketLayoutLoadingSkeleton } from '#/content-components/marketLoading/MarketLayoutLoadingSkeleton';
import { PillBarLoadingSkeleton } from '#/content-components/pills/PillBarLoadingSkeleton';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { AcquisitionTracker } from '#/rewards/acquisition/AcquisitionTracker';
import { GenerosityShowcase } from '#/rewards/showcase/GenerosityShowcase';
import { ZoneTypeValues } from '#/services/documents/casinoGames';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import { UpcomingRaces } from '../../races/UpcomingRaces';
import { entry } from './componentEntry';
import { marketLayoutEntry } from './markets/marketLayoutEntry';
import { PillBarComponent } from './markets/PillBarComponent';
import type { ComponentTable } from './renderComponent';
import {
  CollapsibleComponent,
  EmptyStateComponent,
  LinkRowComponent,
  MarketHeaderComponent,
  MarketMatchupHeaderComponent,
  ProgressComponent,
} from './rows/contentRows';
import { BetItAgainComponent } from './rows/BetItAgain';
import { FeaturedPlayerCarouselComponent } from './rows/FeaturedPlayers';
import { AnnouncementComponent, BannerComponent } from './rows/bannerRows';
import { ParlayCarouselComponent, ParlayCarouselUnderTabsComponent } from './rows/ParlayCarousel';
import { CasinoZoneGamesSportsbookWrapper } from './rows/CasinoZoneGamesSportsbookWrapper';
import { KelvoraComponent } from './rows/Kelvora';
import { MediaTrackerComponent } from './rows/MediaTracker';
import { PopNavComponent } from './rows/PopNav';
import { QuickBetsComponent } from './rows/QuickBets';
import { PromoCarouselComponent } from './rows/PromoCarouselRow';
import { SingleCollapsibleComponent } from './rows/SingleCollapsible';
import {
  ParlayBetsLoadingSkeletonComponent,
  SportPageSubLevelTabBarLoadingSkeletonComponent,
  SportPageSubLevelTabContentLoadingSkeletonComponent,
  SportPageTopLevelTabBarLoadingSkeletonComponent,
  TabBarLoadingSkeletonComponent,
} from './pageSkeletons';
import { RewardHeaderAddOn } from '../rewards/RewardHeaderAddOn';
import { POLLING_INTERVAL, SimpleTabBarComponent, TabBarComponent } from '../tabBars/pageTabBars';

interface StackItem {
  styleProps: BoxStyleProps | undefined;
  children?: ReactNode;
}
interface TextItem {
  text: string;
  styleProps: Omit<TextProps, 'children'> | undefined;
}

const ColumnComponent = ({ styleProps, children }: StackItem) => <Column {...styleProps}>{children}</Column>;
const TextComponent = ({ text, styleProps }: TextItem) => <Text {...styleProps}>{text}</Text>;
const RowComponent = ({ styleProps, children }: StackItem) => <Row {...styleProps}>{children}</Row>;

const UpcomingRacesComponent = ({ raceCardData }: { raceCardData: readonly UpcomingRaceRecord[] }) => (
  <UpcomingRaces races={raceCardData} hasMoreButton />
);

const AppFooterComponent = () => <WrapperForResponsibleGamingMessageAndFooterMessage />;

const ContentHeaderComponent = ({ title, variant }: { title: string; variant: ContentHeaderVariant }) => (
  <ContentHeader title={title} variant={variant} />
);

const MyBetsComponent = lazyPart(async () => (await import('#/event/bets/EventBetsTab')).MyBetsContentNoList);

const PassTheLegSlip = lazyPart(async () => (await import('#/parlays/passTheLeg/slip/PassTheLegSlip')).PassTheLegSlip);

const VantroHubFloatingButton = lazyPart(
  async () => (await import('#/casino/quickGames/VantroHubFloatingButton')).VantroHubFloatingButton,
);

/** What page documents can name, by that name. */
export const renderMap: ComponentTable = {
  MarketLayout: marketLayoutEntry,
  Column: entry(ColumnComponent, { styleProps: { fill: true, backgroundColor: 'screen', marginTop: 0 } }),
  Row: entry(RowComponent, { styleProps: undefined }),
  Text: entry(TextComponent, { text: '', styleProps: undefined }),
  ContentHeader: entry(ContentHeaderComponent, { title: '', variant: ContentHeaderVariant.DEFAULT }),
  LinkRow: entry(LinkRowComponent, {
    label: 'See More',
    route: {},
    variant: undefined,
    showHorizontalSeparator: undefined,
  }),
  Collapsible: entry(CollapsibleComponent, { id: '', title: '', icons: [] }),
  SingleCollapsible: entry(SingleCollapsibleComponent, {
    id: '',
    title: '',
    icons: [],
    isCollapsedByDefault: true,
    content: [],
  }),
  MarketHeader: entry(MarketHeaderComponent, {
    labels: [],
    justifyContent: undefined,
    pillDescription: undefined,
    marketInfoModalTitle: undefined,
  }),
  MarketMatchupHeader: entry(MarketMatchupHeaderComponent, { home: undefined, away: undefined, hasTie: true }),
  PillBar: entry(PillBarComponent, { items: [] }),
  PopNav: entry(PopNavComponent, { layout: 'horizontal', items: [], analytics: undefined }),
  RewardHeader: entry(RewardHeaderAddOn, { restrictionContext: undefined }),
  GenerosityShowcase: entry(GenerosityShowcase, {}),
  AcquisitionTracker: entry(AcquisitionTracker, {}),
  AppFooter: entry(AppFooterComponent, {}),
  PromoCarousel: entry(PromoCarouselComponent, { context: undefined }),
  FeaturedPlayerCarousel: entry(FeaturedPlayerCarouselComponent, {
    title: undefined,
    players: [],
    competition: undefined,
  }),
  BetItAgain: entry(BetItAgainComponent, { context: undefined }),
  EmptyState: entry(EmptyStateComponent, { emptyStateConfig: undefined, onRetry: undefined }),
  MyBets: entry(MyBetsComponent, {}),
  PassTheLegSlip: entry(PassTheLegSlip, {}),
  Progress: entry(ProgressComponent, {}),
  Announcement: entry(AnnouncementComponent, {
    displayTitle: '',
    body: '',
    button: false,
    buttonText: undefined,
    buttonBackfillColor: 'dark',
    route: undefined,
  }),
  Banner: entry(BannerComponent, {
    id: '',
    title: undefined,
    imageUrl: undefined,
    buttonText: '',
    buttonColor: undefined,
    route: undefined,
  }),
  ParlayCarousel: entry(ParlayCarouselComponent, {}),
  ParlayCarouselUnderTabs: entry(ParlayCarouselUnderTabsComponent, {}),
  MediaTracker: entry(MediaTrackerComponent, { context: undefined }),
  QuickBets: entry(QuickBetsComponent, { context: undefined }),
  Kelvora: entry(KelvoraComponent, { context: undefined }),
  CasinoCollectionDefault: entry(CasinoZoneGamesSportsbookWrapper, { zoneData: { layout: ZoneTypeValues.DEFAULT } }),
  CasinoCollectionGrid: entry(CasinoZoneGamesSportsbookWrapper, { zoneData: { layout: ZoneTypeValues.TWO_ROW } }),
  VantroHubFloatingButtonContainer: entry(VantroHubFloatingButton, {}),
  UpcomingRaces: entry(UpcomingRacesComponent, { raceCardData: [] }),
  TabBar: entry(TabBarComponent, {
    id: undefined,
    endpoint: undefined,
    pollingInterval: POLLING_INTERVAL,
    retryDelay: undefined,
    maxRequestRetryAttempts: undefined,
  }),
  SimpleTabBar: entry(SimpleTabBarComponent, { id: '', pollingInterval: POLLING_INTERVAL }),
  TabBarLoadingSkeleton: entry(TabBarLoadingSkeletonComponent, {}),
  PillBarLoadingSkeleton: entry(PillBarLoadingSkeleton, { pillCount: 6 }),
  MarketHeaderLoadingSkeleton: entry(MarketHeaderLoadingSkeleton, { columnCount: 3 }),
  MarketLayoutLoadingSkeleton: entry(MarketLayoutLoadingSkeleton, { rows: undefined, buttonsPerRow: undefined }),
  SportPageTopLevelTabBarLoadingSkeleton: entry(SportPageTopLevelTabBarLoadingSkeletonComponent, {}),
  SportPageSubLevelTabBarLoadingSkeleton: entry(SportPageSubLevelTabBarLoadingSkeletonComponent, {}),
  SportPageSubLevelTabContentLoadingSkeleton: entry(SportPageSubLevelTabContentLoadingSkeletonComponent, {}),
  ParlayBetsLoadingSkeleton: entry(ParlayBetsLoadingSkeletonComponent, {}),
};
