import type { ReactNode } from 'react';
import { GradientWrapperX } from '#/content-components/live/GradientWrapperX';
import { useOwnSelector } from '#/content-components/live/useOwnSelector';
import { isNative } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollPanel } from '#/design-system/sportsbook/lists/ScrollPanel';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ScoreProps } from '#/live/model/scoreRecord';
import { createGetPointsPerPeriod } from '#/live/model/scoreSelectors';

const INNING_WIDTH = 10;
const INNINGS_IN_VIEW = 9;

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
  const { spacing } = useStyleTheme();
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  if (homeInnings.length === 0) return null;
  const fontSize = isMyBetsScoreboard ? 'tinycopy' : 'smallcopy';
  const numberPlace = isNative ? { absolute: true, top: isMyBetsScoreboard ? 30 : 34 } : {};
  const innings = (
    <Row height="100%">
      {awayInnings.map((awayRuns, inning) => (
        <Column
          key={inning}
          minWidth={INNING_WIDTH}
          marginLeft="smaller"
          alignChildren="center"
          contentDistribution="space-between"
          paddingY={isNative ? undefined : 'siblingSpace'}
        >
          <Text fontSize={fontSize}>{awayRuns}</Text>
          <Row {...numberPlace}>
            <Text fontSize="tinycopy" fontVariation="condensed" color="subCopy" numberOfLines={1} ellipsizeMode="clip">
              {inning + 1}
            </Text>
          </Row>
          <Text fontSize={fontSize}>{homeInnings[inning] ?? ' '}</Text>
        </Column>
      ))}
    </Row>
  );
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
