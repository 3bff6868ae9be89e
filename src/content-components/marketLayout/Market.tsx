import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { listColumnWidth } from '#/design-system/sportsbook/display/listColumn';
import { Box, Flex } from '#/design-system/talvora';
import { getRowGap } from '../marketDetails/marketRowMeasures';
import { MarketDetails } from '../marketDetails/MarketDetails';
import type { RunnerDetails } from '../marketDetails/runnerDetails';
import { getNameSize } from '../marketDetails/runnerNames';
import { RunnerList } from '../marketDetails/RunnerList';
import { getCurrentScoreWidth } from '../scoreboards/homeAndLive/ScoreList';
import { ODDS_BUTTON_DEFAULT_WIDTH } from '../oddsButton/oddsButtonSizes';
import { GRID_GAP, ODDS_BUTTON_GRID_HEADER_HEIGHT } from '../oddsGrid/gridMeasures';
import { MarketBlurb, type MarketBlurbProps } from './MarketBlurb';
import { MarketGrid, type MarketGridProps } from './MarketGrid';

const SCREEN_EDGE = 16;

export interface MarketProps extends MarketGridProps {
  marketDetailsProps: readonly RunnerDetails[];
  /** An empty text stands for no blurb. */
  marketBlurbProps?: MarketBlurbProps;
  /** The shell draws the runners. */
  useNativeRunnerList?: boolean;
}

/** One market: its runners on the left, their odds buttons on the right. */
export function Market({
  oddsButtonGridProps,
  marketDetailsProps,
  marketBlurbProps,
  useNativeRunnerList = false,
  isScrolling = false,
  ...grid
}: MarketProps) {
  const blurb = marketBlurbProps?.text ? marketBlurbProps : undefined;
  const spaceForLabels = !blurb && oddsButtonGridProps.headerLabels?.length ? ODDS_BUTTON_GRID_HEADER_HEIGHT : 0;
  const isAlone = !blurb && marketDetailsProps.length === 0;
  // Buttons with nothing beside them share the width, as the names above them do.
  const buttonWidth = isAlone && !isScrolling ? 'full' : oddsButtonGridProps.buttonWidth;
  const fillsWidth = isScrolling || buttonWidth === 'full';
  const columns = oddsButtonGridProps.oddsButtonList[0]?.length ?? 0;
  const { width } = useDisplayDimensions();
  const widthOfNames =
    (listColumnWidth(width) ?? width) - 2 * SCREEN_EDGE - columns * (ODDS_BUTTON_DEFAULT_WIDTH + GRID_GAP);
  // Reckoned for a page, so that nothing moves there; within a card the market has less room.
  const [inset, setInset] = useState(0);
  const measureInset = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setInset(Math.round(widthOfNames - layout.width));

  return (
    <Flex width="100%" gap="space1">
      {!isAlone && (
        <Box flex={1} minWidth={0} onLayout={fillsWidth ? undefined : measureInset}>
          {useNativeRunnerList ? (
            <Flex mt={spaceForLabels} testID="market-runners-list">
              <RunnerList
                runnerDetailsList={marketDetailsProps}
                marketBlurbText={blurb?.text}
                onMarketBlurbPress={blurb?.onClick}
              />
            </Flex>
          ) : (
            <RunnerColumn
              runners={marketDetailsProps}
              blurb={blurb}
              spaceForLabels={spaceForLabels}
              // Of columns that share the width, nobody knows how wide they are.
              width={fillsWidth ? undefined : widthOfNames - inset}
            />
          )}
        </Box>
      )}
      {/* The last row of buttons stands beside the last runner, however high a blurb is. */}
      <Box {...(fillsWidth ? { flex: 1, minWidth: 0 } : { flexShrink: 0 })} alignSelf="flex-end" mt="space1">
        <MarketGrid {...grid} isScrolling={isScrolling} oddsButtonGridProps={{ ...oddsButtonGridProps, buttonWidth }} />
      </Box>
    </Flex>
  );
}

interface RunnerColumnProps {
  runners: readonly RunnerDetails[];
  blurb: MarketBlurbProps | undefined;
  spaceForLabels: number;
  /** In points, where it is known. */
  width?: number;
}

function RunnerColumn({ runners, blurb, spaceForLabels, width }: RunnerColumnProps) {
  const currentScoreWidth = getCurrentScoreWidth(runners);
  const fontSize = width === undefined ? undefined : getNameSize(runners, width, currentScoreWidth);
  return (
    <>
      {blurb ? (
        <Box width="100%" bg="backgroundSurface" pr="space1">
          <MarketBlurb {...blurb} />
        </Box>
      ) : (
        <Box height={spaceForLabels} />
      )}
      {runners.map((runner, row) => (
        <Box key={row} mt={getRowGap(runner.isCompact ?? false)} testID="market-market-details">
          <MarketDetails
            {...runner}
            marketLabelProps={{ ...runner.marketLabelProps, fontSize }}
            currentScoreWidth={currentScoreWidth}
          />
        </Box>
      ))}
    </>
  );
}
