/*
 * Connects the polled player document to the card. The hooks run first on every render; then the
 * states are tried in order: loading, no data, data that lacks the player or a map, and the card
 * itself. The event is chosen here, and its id feeds the live status that the parts of the card
 * read from context.
 */
import { FullScreenProgressView, ProgressView } from '#/design-system/sportsbook';
import { isNative } from '#/config/platform/platformChecks';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { PlayerCardParams } from '#/navigation/router/getSafeModalProps';
import { PageUnavailable } from '#/navigation/emptyStates/PageUnavailable';
import { ReceiveMarketSource } from '#/store/content/contentActions';
import { linkedRecords } from '#/store/content/broughtRecords';
import { useBringRecords } from '#/store/content/useBringRecords';
import { NoOddsSelectionsToShow } from '../markets/NoOddsSelectionsToShow';
import { PlayerPropsModalContent } from './PlayerPropsModalContent';
import { PlayerPropsModalContentProvider } from './PlayerPropsModalContext';
import { findPlayerEvent, getPlayer } from './playerRecords';
import { useGetPlayerPropsPolling } from './useGetPlayerPropsPolling';

interface PlayerPropsModalWrapperProps extends Pick<PlayerCardParams, 'eventId' | 'competitionName' | 'marketType'> {
  /** The player's id or that of one of their selections. */
  playerIdentifier: string | number;
}

const ModalContentLoader = () => (isNative ? <FullScreenProgressView /> : <ProgressView />);

/** Asks for the player and shows what has come of it. */
export function PlayerPropsModalWrapper({
  eventId,
  playerIdentifier,
  competitionName,
  marketType,
}: PlayerPropsModalWrapperProps) {
  const { isLoading, data, error, retry } = useGetPlayerPropsPolling({ competitionName, playerIdentifier });
  const bringRecords = useBringRecords();
  // The player may come from an event that no page has shown: betslip and prices need its records.
  useWhenOpened(data?.attachments, (attachments) =>
    bringRecords(linkedRecords(attachments, ReceiveMarketSource.LiveBetting)),
  );
  if (isLoading) return <ModalContentLoader />;
  // An error matters only while there is no data: if a document is held, the card stays and the
  // error is not shown.
  if (!data) return <PageUnavailable error={error} onRetry={() => void retry()} />;

  const player = getPlayer(playerIdentifier, data.playersMap);
  // A document with an empty players map and no events map ends here, with a notice and no retry
  // button.
  if (!player || !data.eventsMap || !data.teamsMap) return <NoOddsSelectionsToShow variant="standalone" />;
  // May be undefined; the provider and the card accept that, and the card then leaves out the
  // event's own line and its gamelines.
  const event = findPlayerEvent(data, eventId, player);
  return (
    <PlayerPropsModalContentProvider eventId={event?.eventId}>
      <PlayerPropsModalContent
        document={data}
        player={player}
        event={event}
        competitionName={competitionName}
        marketType={marketType}
      />
    </PlayerPropsModalContentProvider>
  );
}
