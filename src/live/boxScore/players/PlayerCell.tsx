/*
 * Draws the cell of the still column: picture, name, number and position, with an arrow when there
 * are markets. Whether the player is open isn't kept here but derived from the shared context, so
 * this cell, the figures beside it and the markets below agree. A press toggles the row's key in
 * that context and logs what it did. getPlayerCell takes the player besides what a CellRenderer
 * gets, so its caller has to look the player up and pass it in.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { LivePlayer } from '#/services/documents/live/players';
import { PlayerImage } from '../../widgets/PlayerImage';
import type { EnrichedRow } from '../data/playerMarketGroups';
import { type ColumnDef, ROW_HEIGHT } from '../data/tables';
import type { BoxScoreAnalytics } from '../useBoxScoreAnalytics';
import { useSharedPlayerContext } from './playerContext';
import { useGetBoxScoreVisibleMarkets } from './useGetBoxScoreVisibleMarkets';

interface PlayerCellProps {
  row: EnrichedRow;
  column: ColumnDef;
  player: LivePlayer | undefined;
  hasMarkets: boolean;
  analytics: BoxScoreAnalytics | undefined;
}

const IMAGE_SIZE = 32;

/**
 * Only an undefined number drops out, so 0 still shows: 0 with position C gives "#0 C". With
 * neither there is an empty string, which the label below filters out.
 */
const describePosition = ({ number, position }: LivePlayer) =>
  [number !== undefined && `#${number}`, position].filter(Boolean).join(' ');

/** Who a row is about. A press opens and closes their markets. */
export function PlayerCell({ row, column, player = {}, hasMarkets, analytics }: PlayerCellProps) {
  const context = useSharedPlayerContext();
  // Stays false for a row whose key is expanded but which has no markets now, so the highlight
  // follows what is shown and not the bare key.
  const isOpen = useGetBoxScoreVisibleMarkets(row) !== undefined;
  // Without an abbreviated name the full one shows. For an unknown player both are undefined, and
  // the cell keeps its size with an empty name.
  const { name, abbreviatedName = name, image, teamLogo } = player;
  const position = describePosition(player);

  function toggle() {
    context?.onPlayerExpanded(row.key);
    // isOpen is still the state before the press, so an open player logs a collapse. The logger is
    // taken off its object before the call and therefore must not rely on "this".
    const log = isOpen ? analytics?.logPlayerMarketsCollapsed : analytics?.logPlayerMarketsExpanded;
    log?.({ playerId: row.id });
  }

  return (
    <Touchable
      direction="row"
      width={column.width}
      height={ROW_HEIGHT}
      alignChildren="center"
      gap="siblingSpace"
      paddingLeft="small"
      paddingRight="smaller"
      backgroundColor={isOpen ? 'cardHighlight' : 'content'}
      borderTopWidth={1}
      borderTopColor={isOpen ? 'default' : 'invisible'}
      disabled={!hasMarkets}
      accessibilityRole={hasMarkets ? 'button' : 'text'}
      accessibilityLabel={[name, position, column.describeStats?.(row)].filter(Boolean).join(', ')}
      accessibilityState={hasMarkets ? { expanded: isOpen } : undefined}
      onInteraction={toggle}
    >
      <PlayerImage imageSize={IMAGE_SIZE} playerImageUrl={image} teamLogoUrl={teamLogo} />
      <Column fill>
        <Text fontVariation={isOpen ? 'bold' : undefined} numberOfLines={1}>
          {abbreviatedName}
        </Text>
        <Text fontSize="smallcopy" color="contentSubtle" numberOfLines={1}>
          {position}
        </Text>
      </Column>
      {hasMarkets && <Icon name={isOpen ? 'arrowUp' : 'arrowDown'} size={16} fill="link" />}
    </Touchable>
  );
}

/** For the player column of a table. */
export const getPlayerCell = (
  row: EnrichedRow,
  column: ColumnDef,
  player: LivePlayer | undefined,
  hasMarkets: boolean,
  analytics: BoxScoreAnalytics | undefined,
) => (
  <PlayerCell key={row.id} row={row} column={column} player={player} hasMarkets={hasMarkets} analytics={analytics} />
);
