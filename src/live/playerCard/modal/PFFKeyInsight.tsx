/*
 * Shows the outlook for the player's game as an insight that opens and closes, and logs both. The
 * text comes from the player's insights, the opponent and time from the event details. Nothing is
 * rendered if the feature flag is off or either of these is missing.
 */
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { KeyInsight } from '#/content-components/insight/KeyInsight';
import type { PlayerCardPlayer, PlayerInsights } from '#/services/documents/live/playerProps';
import { useMiniEventInfoProps } from './MiniEventInfoWrapper';
import type { EventDetails } from './playerRecords';

interface PFFKeyInsightProps {
  pff: PlayerInsights | undefined;
  player: PlayerCardPlayer;
  eventDetails: EventDetails | undefined;
}

/** How the analysts expect the player's game to go. */
export function PFFKeyInsight({ pff, player, eventDetails }: PFFKeyInsightProps) {
  const { analytics } = useDependencies();
  const isEnabled = useFeatureFlag(Flag.TOSCO_BRINDY_PFF_KEY_INSIGHT);
  const miniEventInfoProps = useMiniEventInfoProps(eventDetails);
  const gameScript = pff?.gameScript;
  if (!isEnabled || !miniEventInfoProps || !gameScript) return null;
  // Builds a handler and logs nothing by itself; the entry is made when the insight calls that
  // handler. Opening and closing differ only in the event name.
  const log = (event: 'PLAYER_CARD_INSIGHTS_EXPANDED' | 'PLAYER_CARD_INSIGHTS_COLLAPSED') => () =>
    analytics.log(EventNames[event], () => ({
      module: ModuleNames.PLAYER_CARD,
      content: 'pff_key_insights',
      'Player Name': player.name,
    }));
  return (
    <KeyInsight
      width="100%"
      title={gameScript.header ?? ''}
      bodyText={gameScript.text ?? ''}
      miniEventInfoProps={miniEventInfoProps}
      onOpen={log('PLAYER_CARD_INSIGHTS_EXPANDED')}
      onClose={log('PLAYER_CARD_INSIGHTS_COLLAPSED')}
    />
  );
}
