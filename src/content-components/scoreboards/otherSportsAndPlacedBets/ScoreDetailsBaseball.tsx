/*
 * Lays out a baseball game's runs as one column per inning, with the inning's number between the
 * two sides' figures. BaseballInnings reads both lists from the live data and hands them to
 * ScoreDetailsBaseball, which can also be given lists directly. On a small display a game of more
 * than nine innings goes into a sideways scrolling panel with faded edges; otherwise the columns
 * stand as they are.
 */
import type { ReactNode } from 'react';
import { useOwnSelector } from '#/store/useOwnSelector';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollPanel } from '#/design-system/sportsbook/lists/ScrollPanel';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ScoreProps } from '#/live/model/scoreRecord';
import { createGetPointsPerPeriod } from '#/live/model/scoreSelectors';
import { GradientWrapperX } from '../../frames/GradientWrapperX';

/**
 * The least width of a column, and also the measure from which the scrolling panel's width is
 * worked out, so the two must change together.
 */
const INNING_WIDTH = 10;
const INNINGS_IN_VIEW = 9;
/** Of the two sides beside them. */
export const INNINGS_HEIGHT = 42;

/** Innings that scroll sideways, opened at the latest. A touch here doesn't press the card around it. */
export const ScrollPanelBaseball = ({ width, children }: { width: number; children: ReactNode }) => (
  <Box onStartShouldSetResponder={() => true}>
    <ScrollPanel horizontal scrollToEnd width={width}>
      {children}
    </ScrollPanel>
  </Box>
);

interface ScoreDetailsBaseballProps {
  homeInnings: readonly number[];
  awayInnings: readonly number[];
  isMyBetsScoreboard?: boolean;
}

/** The runs of both sides, inning by inning: away above, home below. */
export function ScoreDetailsBaseball({
  homeInnings,
  awayInnings,
  isMyBetsScoreboard = false,
}: ScoreDetailsBaseballProps) {
  // Both hooks come before the return for an empty home list, so their order holds when the first
  // innings arrive.
  const { spacing } = useStyleTheme();
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  if (homeInnings.length === 0) return null;
  const fontSize = isMyBetsScoreboard ? 'tinycopy' : 'smallcopy';
  // The away list sets the number of columns. With away [0, 2] and home [1], the second column
  // shows 2 above and a blank below; the blank still takes up a line, which keeps the inning
  // number in the middle.
  const innings = (
    <Row>
      {awayInnings.map((awayRuns, inning) => (
        <Column
          key={inning}
          minWidth={INNING_WIDTH}
          minHeight={INNINGS_HEIGHT}
          marginLeft="smaller"
          alignChildren="center"
          contentDistribution="space-between"
        >
          <Text fontSize={fontSize}>{awayRuns}</Text>
          <Text fontSize="tinycopy" lineHeight={10} fontVariation="condensed" color="subCopy" numberOfLines={1}>
            {inning + 1}
          </Text>
          <Text fontSize={fontSize}>{homeInnings[inning] ?? ' '}</Text>
        </Column>
      ))}
    </Row>
  );
  // Nine innings still fit without scrolling. With twelve on a small display the panel is nine
  // columns wide, each counted with its left margin, and opens at the end, on about innings 4 to
  // 12.
  if (awayInnings.length <= INNINGS_IN_VIEW || !isSmall) return innings;
  return (
    <Box>
      <GradientWrapperX gradientColors="transparentToBackground" gradientEdgeWidth={4}>
        <ScrollPanelBaseball width={INNINGS_IN_VIEW * (INNING_WIDTH + spacing.smaller)}>{innings}</ScrollPanelBaseball>
      </GradientWrapperX>
    </Box>
  );
}

/** The same, from the event's live record. */
export const BaseballInnings = ({ isMyBetsScoreboard, ...event }: ScoreProps & { isMyBetsScoreboard: boolean }) => (
  <ScoreDetailsBaseball
    homeInnings={useOwnSelector(createGetPointsPerPeriod, { ...event, homeOrAway: 'HOME' })}
    awayInnings={useOwnSelector(createGetPointsPerPeriod, { ...event, homeOrAway: 'AWAY' })}
    isMyBetsScoreboard={isMyBetsScoreboard}
  />
);
