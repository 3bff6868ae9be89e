import { StatisticsGraph } from '#/content-components/statistics/StatisticsGraph';
import { StatisticsGraphLegend } from '#/content-components/statistics/StatisticsGraphLegend';
import { formatShortDatesSlashFormat } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { textScale } from '#/config/theme/textScale';
import { BodyText, Box } from '#/design-system/talvora';
import type { PlayerPastEvent } from '#/services/documents/live/playerProps';
import { useStateSelector } from '#/store/useStateSelector';
import { useIsNarrow } from '#/design-system/sportsbook/display/useIsNarrow';

interface RecentGamesGraphProps {
  /** The latest first. */
  pastEvents: readonly PlayerPastEvent[];
  /** Of the market that the games are compared with; 0 for one that has none. */
  line: number;
  /** What a screen reader says before the values. */
  title: string;
}

const valueOf = ({ performances: [performance] = [] }: PlayerPastEvent) => performance?.value ?? 0;
const opponentOf = ({ matchupDelimiter = '', opposingTeam }: PlayerPastEvent) =>
  `${matchupDelimiter} ${opposingTeam?.abbrName ?? ''}`.trim();

/** "9/8": five games lie close enough together. */
const toDay = (date: string | undefined, region: string | undefined) =>
  formatShortDatesSlashFormat(date, region).replace(/\/\d+$/, '');

/** A bar for each game, the latest on the right. */
export function RecentGamesGraph({ pastEvents, line, title }: RecentGamesGraphProps) {
  const region = useStateSelector(getSportsbookRegion);
  const isNarrow = useIsNarrow();
  const isTight = isNarrow || textScale > 1;
  // With large texts, a narrow phone has no room for "vs TAR" in one line.
  const lines = isNarrow && textScale > 1 ? 2 : 1;
  const labelSize = isTight ? 'xs' : 'sm';
  const games = pastEvents.toReversed();
  const summary = games.map((game) => `${valueOf(game)} ${opponentOf(game)}`).join(', ');
  return (
    <Box px="space4" gap="space2">
      <Box accessible accessibilityRole="image" accessibilityLabel={`${title}: ${summary}`}>
        <StatisticsGraph
          lineValue={line}
          graphItems={games.map((game, index) => ({
            value: valueOf(game),
            uniqueId: game.eventId ?? index,
            graphLabel: (
              <>
                <BodyText size={labelSize} strong color="contentDefault" textAlign="center" numberOfLines={lines}>
                  {lines === 1 ? opponentOf(game) : opponentOf(game).replace(' ', '\n')}
                </BodyText>
                <BodyText size={labelSize} color="contentSubtle" numberOfLines={1}>
                  {toDay(game.eventDate, region)}
                </BodyText>
              </>
            ),
          }))}
        />
      </Box>
      {line > 0 && (
        <StatisticsGraphLegend
          title={QVLocalisedString('playerCard.stats.overUnderLine')}
          lineWidth={24}
          lineHeight={2}
        />
      )}
    </Box>
  );
}
