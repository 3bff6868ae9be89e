import { useEffect, useEffectEvent } from 'react';
import { LinkRow } from '#/content-components/linkRows/LinkRow';
import type { RunnerDetails } from '#/content-components/marketDetails/runnerDetails';
import type { MatchupSide } from '#/content-components/marketLayout/MarketMatchupHeaderLabel';
import { useHasEligibleLiveVideo } from '#/content-components/streaming/useStreamingEligibility';
import { getLiveRecord } from '#/live/model/liveRecordSelectors';
import { getSportDetails } from '#/live/model/scoreRecord';
import { NARROW_WINDOW } from '#/content-components/players/TeamPlayerLogo';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useDeferredOf } from '#/config/rendering/useDeferredOf';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { mapIconToIconProps, type LayoutIcon } from '#/markets/odds/layoutIcons';
import type { MarketGrid } from '#/markets/odds/oddsButtonRecords';
import { MARKET_LAYOUT_TYPE_TO_SCROLLING_MAP } from '#/markets/odds/oddsButtonTexts';
import { marketLayoutsAnalyticsHandler } from '#/markets/rows/parts/rowLogs';
import { getLinkHrefDetails } from '#/navigation/links/linkHrefDetails';
import { useNavigation } from '#/navigation/router/useNavigation';
import { getPageHref } from '#/navigation/routes/pageAddress';
import { useEventURLCreator } from '#/navigation/urls/urlCreatorHooks';
import { getMarkets } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import {
  describeCompetitor,
  describeScoreline,
  type Game,
} from '#/content-components/scoreboards/homeAndLive/competitorRows';
import { formatMarketLayoutToIncludeFullMarketModal } from './fullMarketModal';
import { usePlayerCards } from './usePlayerCards';
import { useTitleBarActions } from './useTitleBarActions';
import { PricedMarketLayout } from './PricedMarketLayout';
import { getMarketLayoutTitleBarProps } from './titleBar';
import { DataDrivenUiModalType } from '../../screenState/pageVocabulary';
import type { ListPlace } from '../componentEntry';
import { RewardAnnotationAddOn } from '../../rewards/RewardAnnotationAddOn';
import { useRewardAnnotationsOfPage } from '../../rewards/useRewardsSheetController';
import { useOpenDduiModal } from '../../modals/useOpenDduiModal';

export interface MarketRow {
  marketLabelProps?: {
    label?: string;
    subText?: string;
    textVariant?: 'bold' | 'label' | 'body';
    iconProps?: LayoutIcon;
    multiImageIconProps?: { playerImageUrl?: string };
    ranking?: number | string;
  };
}

/** A market as page documents lay it out. */
export interface MarketLayoutItem {
  eventId?: number | string;
  marketLayoutType?: string;
  marketLayoutModalTitle?: string;
  marketRows: readonly MarketRow[];
  marketGrid: MarketGrid;
  /** Above the columns of prices. */
  headerLabels?: readonly string[];
  matchup?: { home: MatchupSide; away: MatchupSide };
  /** So many rows show; the others are a press away. */
  runnersToDisplay?: number;
  label?: string;
  marketBlurb?: string;
  /** The game above the market is left out where the page is about that game. */
  showTitleBar?: boolean;
  /** Told once the market has been drawn. */
  onRendered?: () => void;
}

function toRunnerDetails({ marketLabelProps = {} }: MarketRow, game: Game, hasRoom: boolean) {
  const { iconProps, multiImageIconProps, label = '', ...text } = marketLabelProps;
  const icon = mapIconToIconProps(iconProps);
  const competitor = describeCompetitor(label, game);
  const { currentPlayer, ...score } = competitor ?? {};
  return {
    ...score,
    marketLabelProps: {
      ...text,
      label,
      ...(icon.src && hasRoom && { iconProps: { ...icon, srcType: icon.srcType as 'url' | 'component' } }),
      ...(multiImageIconProps?.playerImageUrl && { multiImageIconProps }),
      ...(currentPlayer &&
        hasRoom && {
          subText: currentPlayer.name,
          subTextIndicator: `${QVLocalisedString('inplay.abbreviations.BASEBALL')[currentPlayer.type]}:`,
        }),
    },
  } as RunnerDetails;
}

function useGame({ eventId, marketRows }: MarketLayoutItem, marketId: string | undefined) {
  const event = useStateSelector(({ cache }) => (eventId ? cache.cmsContent.events[eventId] : undefined));
  const isLive = useStateSelector((state) => getMarkets(state)[marketId ?? '']?.inPlay ?? event?.inPlay ?? false);
  const latestDetails = useStateSelector((state) =>
    eventId && isLive ? getSportDetails(state, { eventId: Number(eventId) }) : undefined,
  );
  const isWithoutRecord = useStateSelector((state) => isLive && !getLiveRecord(state, { eventId }));
  // The scores of all games come at once. Who scrolls or presses meanwhile doesn't wait for them.
  const sportDetails = useDeferredOf(eventId, latestDetails);
  const isScoreAwaited = useDeferredOf(eventId, isWithoutRecord);
  const region = useStateSelector(getSportsbookRegion);
  const hasVideo = useHasEligibleLiveVideo(event?.eventId);
  const titleBar =
    event?.name === undefined
      ? undefined
      : getMarketLayoutTitleBarProps({
          eventName: event.name,
          isLive,
          isPreLive: !isLive,
          sportDetails,
          hasVideo,
          startTime: event.openDate,
          region,
          scoreline: sportDetails && describeScoreline(event.name, sportDetails, marketRows.length > 0),
        });
  const { name, awayPitcherName, homePitcherName } = event ?? {};
  return { name, awayPitcherName, homePitcherName, sportDetails, isScoreAwaited, titleBar };
}

const noGame: Game = {};

/** What stands beside the prices of each row. By itself, so that it stays the same while something else moves. */
function useRunnerDetails(item: MarketLayoutItem, shownRows: readonly MarketRow[], game: Game) {
  const playerCardOf = usePlayerCards(item);
  // Beside several columns of odds, a narrow window has room for the name only.
  const hasRoom = useDisplayDimensions().width > NARROW_WINDOW || (item.marketGrid[0]?.length ?? 0) < 3;
  return shownRows.map((row, index) => ({ ...toRunnerDetails(row, game, hasRoom), ...playerCardOf(row, index) }));
}

/** One market of a page: its game, its rows and their prices. */
export function MarketLayoutComponent({ routeName, dataDrivenUiKey, ...item }: MarketLayoutItem & ListPlace) {
  const { marketGrid, marketRows, fullMarketModal } = formatMarketLayoutToIncludeFullMarketModal(item);
  const { eventId, marketLayoutType = '', marketBlurb, onRendered } = item;
  const game = useGame(item, marketGrid[0]?.[0]?.marketId);
  const hasTitleBar = item.showTitleBar !== false;
  const isScrolling = MARKET_LAYOUT_TYPE_TO_SCROLLING_MAP[marketLayoutType] ?? false;
  const { getRewardAnnotationCopyFromRestrictions } = useRewardAnnotationsOfPage(dataDrivenUiKey);
  const reward = getRewardAnnotationCopyFromRestrictions({
    // A page about the game itself doesn't say under each market what is good for the whole game.
    eventIds: hasTitleBar && eventId ? [Number(eventId)] : [],
    marketIds: marketGrid.flat().flatMap((cell) => cell?.marketId ?? []),
  });
  const marketDetailsProps = useRunnerDetails(item, marketRows, hasTitleBar ? game : noGame);
  const timeType = game.titleBar?.gameTimeInformation.type;
  const { actions, statistics, statsAnalyticsStatus, modal } = useTitleBarActions(item, timeType === 'prelive');
  const marketLevel = useStateSelector(
    (state) => getMarkets(state)[marketGrid[0]?.[0]?.marketId ?? '']?.marketLevels?.[0],
  );
  const { route, parameters } = useEventURLCreator(eventId, marketLevel);
  const { navigate } = useNavigation();
  const { analytics } = useDependencies();
  const openEvent = (page: string) => {
    const { href } = getLinkHrefDetails(page, parameters);
    marketLayoutsAnalyticsHandler(analytics)(href, Number(eventId), timeType === 'live');
    navigate(page, parameters);
  };
  const openModal = useOpenDduiModal();
  const tellRendered = useEffectEvent(() => onRendered?.());
  useEffect(() => tellRendered(), []);

  return (
    <>
      <PricedMarketLayout
        // A list that recycles its rows draws the next market here: its columns begin with the first.
        key={isScrolling ? `${eventId}-${item.marketLayoutModalTitle}` : undefined}
        marketLayoutTitleBarProps={hasTitleBar && game.titleBar ? { ...game.titleBar, ...actions } : undefined}
        onCardClick={route ? () => openEvent(route) : undefined}
        cardHref={getPageHref(route, parameters)}
        marketMatchupHeaderProps={item.matchup}
        marketDetailsProps={marketDetailsProps}
        marketBlurbProps={
          marketBlurb
            ? {
                text: marketBlurb,
                numberOfLines: 2,
                onClick: () =>
                  openModal({
                    type: DataDrivenUiModalType.MARKET_INFO,
                    modalContent: { pillDescription: marketBlurb },
                    sourceRoute: routeName,
                  }),
              }
            : undefined
        }
        marketGrid={marketGrid}
        marketLayoutType={marketLayoutType}
        headerLabels={item.headerLabels}
        routeName={routeName}
        statsAnalyticsStatus={hasTitleBar ? statsAnalyticsStatus : undefined}
        showHorizontalSeparator={!fullMarketModal && !reward}
      />
      {hasTitleBar && statistics}
      {modal}
      {reward && <RewardAnnotationAddOn reward={reward} showHorizontalSeparator={!fullMarketModal} />}
      {fullMarketModal && (
        <LinkRow
          label={fullMarketModal.label}
          arrowType="NONE"
          accessibilityRole="button"
          showHorizontalSeparator
          onClick={() =>
            openModal({
              type: DataDrivenUiModalType.FULL_MARKET_LAYOUT,
              modalContent: { ...fullMarketModal.markets },
              title: fullMarketModal.markets.marketLayoutModalTitle,
              sourceRoute: routeName,
            })
          }
        />
      )}
    </>
  );
}
