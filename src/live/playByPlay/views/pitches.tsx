/*
 * Draws a table of pitches: a line of headings and a row for a pitch. Both take their widths from
 * one list of columns, which is what keeps them aligned, as they are separate rows of the list.
 * The row picks one colour for the pitch and uses it for the numbered disc and for the mark in the
 * pitch indicator, so the two can be matched by eye.
 */
import { corePalette } from '#/config/theme/tokens/corePalette';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BaseIndicators } from '#/content-components/scoreboards/bases/BaseIndicators';
import type { RowType } from '../data/vocabulary';
import type { RowView } from '../rows/rowRecords';
import { EntryDivider } from './EntryDivider';
import { PitchIndicator } from './PitchIndicator';

/**
 * Shares of the row's width, 100% in total. The headings read them by index, the pitch rows by
 * position, so a change of order has to be made in both.
 */
const COLUMNS = ['42%', '29%', '29%'] as const;

/**
 * Partial, so that a lookup is typed as possibly undefined and the caller has to supply a
 * fallback.
 */
const pitchColors: Readonly<Partial<Record<string, string>>> = {
  green: corePalette.coreGreen,
  red: corePalette.coreRed,
  blue: corePalette.coreBlue,
};

export function PitchDetailHeadings({ row: { size } }: RowView<RowType.PitchDetailHeadings>) {
  // In the order of COLUMNS. The texts also serve as React keys and must therefore differ from one
  // another.
  const headings = [
    QVLocalisedString('playByPlay.mlb.headings.pitch'),
    QVLocalisedString('playByPlay.mlb.headings.type'),
    QVLocalisedString('playByPlay.mlb.headings.mph'),
  ];
  return (
    <Row minHeight={size} alignChildren="center" paddingX="screenEdge" backgroundColor="liveBettingTableHeader">
      {headings.map((heading, index) => (
        <Text
          key={heading}
          width={COLUMNS[index]}
          fontSize="smallcopy"
          fontVariation="condensed"
          textTransform="uppercase"
        >
          {heading}
        </Text>
      ))}
    </Row>
  );
}

/** One pitch: how it ended, how it was thrown and where it crossed the plate. */
export function PitchDetail({ row: { play, size, isLastRow, isLastPlay } }: RowView<RowType.PitchDetail>) {
  const { type: mode } = useStyleTheme();
  const { number, title, type, speed, pitch, bases } = play;
  // Keys match exactly: "red" gives coreRed, while a colour that is absent or not in the table
  // gives grey.
  const color = pitchColors[play.color ?? ''] ?? corePalette.coreGreyD1;
  // Just the grid follows the theme; the pitch keeps its colour in both modes.
  const gridColor = mode === SportsbookThemeMode.DARK ? corePalette.coreGreyD1 : '#B0B7BF';
  // The two flags decide the lines below the row. A row that is not the last gets one divider, at
  // full width if the play is the last. The last row of an earlier play gets none. The last row of
  // the last play gets two: a full-width one, then the closing one.
  return (
    <Column accessible backgroundColor="cardHighlight">
      <Row minHeight={size} alignChildren="center" paddingX="screenEdge">
        <Row width={COLUMNS[0]} alignChildren="center" gap="siblingSpace" paddingRight="smaller">
          <Column
            width={21}
            height={21}
            borderRadius={10.5}
            alignChildren="center"
            contentPosition="center"
            backgroundColor={colorRGB(color)}
          >
            <Text fontVariation="bold" color="copyDarkBackground">
              {number}
            </Text>
          </Column>
          <Text fill numberOfLines={1}>
            {title}
          </Text>
        </Row>
        <Text width={COLUMNS[1]} numberOfLines={1} paddingRight="smaller">
          {type}
        </Text>
        <Row width={COLUMNS[2]} alignChildren="center">
          <Text fill>{speed}</Text>
          <PitchIndicator size={24} pitch={pitch} color={color} gridColor={gridColor} />
          <Box marginLeft="siblingSpace">
            <BaseIndicators bases={bases} darkInactive />
          </Box>
        </Row>
      </Row>
      {(!isLastRow || isLastPlay) && <EntryDivider isLast={false} isFullWidth={isLastPlay} />}
      {isLastRow && isLastPlay && <EntryDivider isLast />}
    </Column>
  );
}
