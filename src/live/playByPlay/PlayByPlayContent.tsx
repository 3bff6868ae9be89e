/*
 * Shows one game's play-by-play, and owns which sections are open and which was closed last. The
 * players and the play documents are loaded first; then the current document, filled in from the
 * reference, is enriched with teams and markets and flattened into rows for the list. Pressing a
 * head comes back through toggleSection, which changes the open keys, and the next render derives
 * the rows anew. Until both players and current document are there, a skeleton stands in, or the
 * unavailable page once loading has failed.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useHasFailed } from '#/config/rendering/useHasFailed';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import type { PlayByPlayDocument } from '#/services/documents/live/playByPlay';
import { useGetPlayByPlayPlayerMarkets } from '../players/useGetPlayerMarkets';
import { useGetPlayers } from '../players/useGetPlayers';
import { GameScoreboard } from '../scores/GameScoreboard';
import { enrichDrives } from './data/enrichDrives';
import { enrichInnings } from './data/enrichInnings';
import { enrichPeriods } from './data/enrichPeriods';
import { GameUnavailable } from '../screen/GameUnavailable';
import { LiveTableSkeleton } from '../screen/LiveTableSkeleton';
import { PlayByPlayList } from './PlayByPlayList';
import { getPlayByPlayRow, type OnSection } from './rows/getPlayByPlayRow';
import { usePlayByPlayAnalytics } from './usePlayByPlayAnalytics';
import { usePlayByPlayDocuments } from './usePlayByPlayDocuments';

/** The open sections. The first document that names any opens them; from then on only the customer does. */
function useExpandedRowKeys(document: PlayByPlayDocument | undefined) {
  // Keys of sections, half innings, at-bats and market headings share this one list, so they must
  // differ from each other.
  const [openKeys, setOpenKeys] = useState<readonly string[]>([]);
  const [isSeeded, setIsSeeded] = useState(false);
  const defaults = document?.defaultExpandedKeys;
  // Setting state while rendering is allowed for a component's own state, but only behind a
  // condition: without isSeeded every render would ask for another one. An empty list of defaults
  // counts as well and uses up the one chance.
  if (defaults && !isSeeded) {
    setIsSeeded(true);
    // Whatever the customer opened before the defaults came is kept.
    if (openKeys.length === 0) setOpenKeys(defaults);
  }
  return [openKeys, setOpenKeys] as const;
}

interface PlayByPlayContentProps {
  eventId: number;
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
  const { data: players, isErrored: hasNoPlayers, isMissing, retry: askForPlayers } = useGetPlayers(eventId);
  const { current, reference, isFailing, askForPlays, askForMissingPlays } = usePlayByPlayDocuments(
    eventId,
    !isMissing,
  );
  const markets = useGetPlayByPlayPlayerMarkets(`play-by-play-${eventId}`, isMissing ? undefined : eventId);
  const [openKeys, setOpenKeys] = useExpandedRowKeys(current);
  const [closedKey, setClosedKey] = useState<string>();
  // The markets are left out on purpose of what is waited for: without them a play simply gets no
  // market groups.
  const isLoading = !current || !players;
  const hasFailed = useHasFailed(isFailing || hasNoPlayers || isMissing, !isLoading);
  const log = usePlayByPlayAnalytics({ eventId, competition: current?.comp, sport }, isLoading);
  useWhenOpened(isFailing || undefined, () => log(EventNames.PLAY_BY_PLAY_FETCH_ERROR));

  const toggleSection: OnSection = (rowKey, expanded, sectionLabel, isPartial) => {
    // Here `expanded` is the state before the press, so the plays are asked for on opening a
    // partial section, not on closing it.
    if (isPartial && !expanded) askForMissingPlays();
    // Opening anything clears the key, so closing the same section again later is a change that
    // the list can notice.
    setClosedKey(expanded ? rowKey : undefined);
    setOpenKeys((keys) => (expanded ? keys.filter((key) => key !== rowKey) : [...keys, rowKey]));
    log(expanded ? EventNames.PLAY_BY_PLAY_SECTION_COLLAPSED : EventNames.PLAY_BY_PLAY_SECTION_EXPANDED, sectionLabel);
  };

  // Asks again only for what is not there yet; what has loaded stays.
  function retry() {
    if (!players) askForPlayers();
    if (!current) void askForPlays();
  }
  // Has to come before the loading check: after a failure the data is still absent, and the
  // skeleton would hide the retry button.
  if (hasFailed) return <GameUnavailable isMissing={isMissing} isWithinPage={hideScoreboard} onRetry={retry} />;
  if (isLoading) return <LiveTableSkeleton />;
  const document = {
    comp: current.comp,
    drives: enrichDrives(reference, current, players, markets),
    periods: enrichPeriods(reference, current, players, markets),
    innings: enrichInnings(reference, current, players, markets),
  };
  return (
    <Column fill>
      {!hideScoreboard && <GameScoreboard eventId={eventId} teams={players.event} />}
      <PlayByPlayList
        rows={getPlayByPlayRow(document, openKeys, toggleSection)}
        closedKey={closedKey}
        footerComponent={showRegulatoryFooter ? <WrapperForResponsibleGamingMessageAndFooterMessage /> : null}
      />
    </Column>
  );
}
