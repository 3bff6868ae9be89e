import { useDependencies } from '#/config/dependencies/DependencyContext';
import { PlayerCardAccessPoints } from '#/content-components/players/playerCard';
import { getPlayerCardConfig } from '#/live/playerCard/entry/getPlayerCardConfig';
import { getCompetitionName } from '#/store/content/contentNames';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { MarketLayoutItem, MarketRow } from './MarketLayoutComponent';

const noCard = () => undefined;
const isOfPlayer = ({ marketLabelProps }: MarketRow) => marketLabelProps?.multiImageIconProps !== undefined;

/** For the rows of a market that name players: a press on a name opens the player's card. */
export function usePlayerCards({ eventId, marketGrid, marketRows }: MarketLayoutItem) {
  // Flags are read anew at each drawing: their object stays the same when they change.
  'use no memo';
  const sportsbookContext = useDependencies();
  const competitionName = useStateSelector((state) =>
    getCompetitionName(state, getEventCMSContent(state, { eventId })?.competitionId),
  );
  // Always the same function, where there is nothing to press: rows of teams aren't drawn anew for it.
  if (!competitionName || !marketRows.some(isOfPlayer)) return noCard;
  return (row: MarketRow, index: number) => {
    const { marketId, selectionId } = marketGrid[index]?.[0] ?? {};
    if (!isOfPlayer(row) || !selectionId) return undefined;
    const { enabled, openPlayerCard } = getPlayerCardConfig({
      playerName: row.marketLabelProps?.label ?? '',
      competitionName,
      selectionId: Number(selectionId),
      eventId: Number(eventId),
      marketId,
      accessPoint: PlayerCardAccessPoints.NAME,
      sportsbookContext,
    });
    return enabled ? { isPlayerCardEnabled: true, onPress: openPlayerCard } : undefined;
  };
}
