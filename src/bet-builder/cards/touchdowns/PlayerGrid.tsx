/*
 * Lays players and their choices out as a table of two halves: names and pictures stand still on
 * the left, while the cells on the right scroll sideways together with their labels. The halves
 * are separate columns drawn from the same rows, so they line up through shared heights and gaps
 * alone. The first draw of a long list may be cut to what fits on the screen; the rest follows in
 * a later one.
 */
import { type ReactNode, useDeferredValue } from 'react';
import { useWindowDimensions } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { roomForText } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { COMPACT_BOX_LEG_HEIGHT, COMPACT_BOX_LEG_WIDTH, LABEL_HEIGHT } from '../../model/cards/cardSizes';
import { useHasRoomForPictures } from '../frame/useHasRoomForPictures';
import { PlayerHeadshot, type PlayerPictures } from '../players/PlayerHeadshot';

interface PlayerGridProps {
  /** Over the columns; none takes its row away. */
  labels: readonly string[];
  /**
   * The id is the key in both halves, so it must be unique. Cells belong to labels by position.
   */
  rows: readonly { id: string; name: string; pictures: PlayerPictures; cells: readonly ReactNode[] }[];
}

/**
 * The players' half gets this width unless that is more than half of the row.
 */
const PLAYER_WIDTH = 177;
/** Half of it lies under the team's logo on the picture's edge. */
const SPACE_BEFORE_NAME = 20;
/**
 * Worked out once, when the module is loaded. Both halves use this height: changing it in one
 * alone would shift the names against their choices.
 */
const rowHeight = roomForText(COMPACT_BOX_LEG_HEIGHT);
const cellWidth = roomForText(COMPACT_BOX_LEG_WIDTH);
const labelHeight = roomForText(LABEL_HEIGHT);

/** A card that is opened whole may have many players: those who don't fit on the screen must not keep it waiting. */
function useRowCount(total: number) {
  const { height } = useWindowDimensions();
  const isFast = useFeatureFlag(Flag.SPRAVEN_SHOW_MORE_MODAL_FAST_LIST_2_112);
  // The second argument is what the first draw gets; React then draws again with the total. With
  // 60 players, a height of 800 and rows of 80, that is min(60, 10) = 10 rows and then 60.
  // Rounding up keeps a row that is partly visible. Without the flag the first draw has them all.
  return useDeferredValue(total, isFast ? Math.min(total, Math.ceil(height / rowHeight)) : total);
}

/**
 * Players below each other, and beside each the same choices. Those that don't fit are scrolled to, up to the edge of the
 * screen.
 */
export function PlayerGrid({ labels, rows: allRows }: PlayerGridProps) {
  const rows = allRows.slice(0, useRowCount(allRows.length));
  const { gradientCoordinates, spacing } = useStyleTheme();
  const hasPictures = useHasRoomForPictures();
  // The top padding on the left stands in for the labels' row on the right. That row is hidden
  // from screen readers, so a cell has to name itself. The fade at the right edge lets presses
  // through, and the padding after the cells lets the last one be scrolled clear of it.
  return (
    <Row width="100%" marginBottom="base" paddingLeft="screenEdge">
      <Column
        width={PLAYER_WIDTH}
        maxWidth="50%"
        paddingTop={labels.length > 0 ? labelHeight : 0}
        paddingRight="smaller"
        gap="smaller"
      >
        {rows.map(({ id, name, pictures }) => (
          <Row key={id} height={rowHeight} alignChildren="center" gap={SPACE_BEFORE_NAME}>
            {hasPictures && <PlayerHeadshot {...pictures} size="touchdowns" />}
            <Text fill numberOfLines={2}>
              {name}
            </Text>
          </Row>
        ))}
      </Column>
      <Column fill>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Column gap="smaller" paddingRight="screenEdge">
            {labels.length > 0 && (
              <Row height={labelHeight} marginBottom={-4} gap="smaller" alignChildren="center" aria-hidden>
                {labels.map((label) => (
                  <Text
                    key={label}
                    width={cellWidth}
                    textAlign="center"
                    textTransform="uppercase"
                    fontSize="smallcopy"
                    fontVariation="condensed"
                    numberOfLines={1}
                  >
                    {label}
                  </Text>
                ))}
              </Row>
            )}
            {rows.map(({ id, cells }) => (
              <Row key={id} height={rowHeight} gap="smaller">
                {cells.map((cell, index) => (
                  <Column key={index} width={cellWidth}>
                    {cell}
                  </Column>
                ))}
              </Row>
            ))}
          </Column>
        </ScrollView>
        <LinearGradient
          absolute
          top={0}
          right={0}
          width={spacing.screenEdge}
          height="100%"
          interactionEnabled={false}
          colors="transparentToPlain"
          start={gradientCoordinates.leftTop}
          end={gradientCoordinates.rightTop}
        />
      </Column>
    </Row>
  );
}
