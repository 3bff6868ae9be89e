import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { List } from '#/design-system/sportsbook/lists/List';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { useGetPlayByPlayPlayerMarkets } from '../players/useGetPlayerMarkets';
import { useGetPlayers } from '../players/useGetPlayers';
import { GameScoreboard } from '../scoreboards/GameScoreboard';
import { enrichDrives } from './data/enrichDrives';
import { enrichInnings } from './data/enrichInnings';
import { enrichPeriods } from './data/enrichPeriods';
import { LiveTableSkeleton } from '../screen/LiveTableSkeleton';
import { getPlayByPlayRow, type OnSection } from './rows/getPlayByPlayRow';
import { useExpandedRowKeys } from './useExpandedRowKeys';
import { logPlayByPlayAnalytics, usePlayByPlayAnalytics } from './usePlayByPlayAnalytics';
import { usePlayByPlayDocuments } from './usePlayByPlayDocuments';
import { renderPlayByPlayRow } from './views/renderPlayByPlayRow';

interface PlayByPlayContentProps {
  eventId: number | string;
  /** For analytics. */
  sport?: string;
  /** Where one stands above already. */
  hideScoreboard?: boolean;
  showRegulatoryFooter?: boolean;
}

/** What has happened in a game, the latest first, with the bets on who took part. */
export function PlayByPlayContent({
  eventId,
  sport,
  hideScoreboard = false,
  showRegulatoryFooter = true,
}: PlayByPlayContentProps) {
  const { analytics } = useDependencies();
  const { current, whole, isErrored, retry } = usePlayByPlayDocuments(eventId);
  const { data: players, isErrored: hasNoPlayers } = useGetPlayers(eventId);
  const markets = useGetPlayByPlayPlayerMarkets(`play-by-play-${eventId}`, eventId);
  const [openKeys, setOpenKeys] = useExpandedRowKeys(current);
  const isLoading = !current || !players;
  usePlayByPlayAnalytics(current, isLoading, isErrored, eventId, sport);

  const toggleSection: OnSection = (rowKey, expanded, sectionLabel) => {
    setOpenKeys((keys) => (expanded ? keys.filter((key) => key !== rowKey) : [...keys, rowKey]));
    const name = expanded ? EventNames.PLAY_BY_PLAY_SECTION_COLLAPSED : EventNames.PLAY_BY_PLAY_SECTION_EXPANDED;
    logPlayByPlayAnalytics(analytics, name, sectionLabel, { eventId, competition: current?.comp, sport });
  };

  if (isErrored || (!players && hasNoPlayers)) return <PageFailed onRetry={() => void retry()} />;
  if (isLoading) return <LiveTableSkeleton />;
  const document = {
    comp: current.comp,
    drives: enrichDrives(whole, current, players, markets),
    periods: enrichPeriods(whole, current, players, markets),
    innings: enrichInnings(whole, current, players, markets),
  };
  return (
    <List
      fill
      useFlashList
      backgroundColor="screen"
      items={getPlayByPlayRow(document, openKeys, toggleSection)}
      itemRenderer={renderPlayByPlayRow}
      keyExtractor={({ type, key }) => `${type}-${key}`}
      getItemType={({ type }) => type}
      headerComponent={hideScoreboard ? null : <GameScoreboard eventId={eventId} />}
      emptyComponent={
        <ScreenEmptyState
          icon="emptyStateCoupons"
          titleCopy="emptyState.emptyTabState.title"
          subtitleCopy="emptyState.emptyTabState.subtitle"
        />
      }
      footerComponent={showRegulatoryFooter ? <WrapperForResponsibleGamingMessageAndFooterMessage /> : null}
    />
  );
}
