/*
 * Hands the runners of a market to a native view and reserves the room for it. The native view
 * fills its box absolutely and so adds no height of its own; the height has to be worked out here
 * from rows, gaps and blurb. A press comes back as an index, which is turned into the onPress of
 * that runner.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '#/design-system/talvora';
import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import { nativeView } from '#/shell/bridge/nativeView';
import { getRunnerListHeight } from './marketRowMeasures';
import type { RunnerDetails } from './runnerDetails';

interface RunnerPressEvent {
  nativeEvent: { index: number };
}

interface NativeRunnerListProps {
  runnerDetailsList: readonly RunnerDetails[];
  marketBlurbText?: string;
  onMarketBlurbPress?: () => void;
  onRunnerPress: (event: RunnerPressEvent) => void;
  style: StyleProp<ViewStyle>;
}

const NativeRunnerList = nativeView<NativeRunnerListProps>('RunnerList');

/** The shell tells the pressed row by its place; the list may have become shorter since the press. */
export function useIndexedPressHandler(runnerDetailsList: readonly RunnerDetails[]) {
  // An index past the end finds no runner, and a runner may have no onPress; in both cases the
  // press does nothing.
  return ({ nativeEvent }: RunnerPressEvent) => runnerDetailsList[nativeEvent.index]?.onPress?.();
}

type RunnerListProps = Pick<NativeRunnerListProps, 'runnerDetailsList' | 'marketBlurbText' | 'onMarketBlurbPress'>;

/** The rows of a market as the shell draws them in one view. */
export function RunnerList({ runnerDetailsList, marketBlurbText, onMarketBlurbPress }: RunnerListProps) {
  const { space } = useTheme();
  const onRunnerPress = useIndexedPressHandler(runnerDetailsList);
  // The first row decides isCompact for the whole list, so its rows must agree. Each row counts
  // with the gap above it: three rows need three row heights and three gaps. An empty list leaves
  // only the blurb's part, and an empty blurb text counts as none.
  const height = getRunnerListHeight({
    space,
    rowCount: runnerDetailsList.length,
    isCompact: runnerDetailsList[0]?.isCompact ?? false,
    hasBlurb: Boolean(marketBlurbText),
  });
  return (
    <Box width="100%" height={height} mr="space2">
      <NativeRunnerList
        runnerDetailsList={runnerDetailsList}
        marketBlurbText={marketBlurbText}
        onMarketBlurbPress={onMarketBlurbPress}
        onRunnerPress={onRunnerPress}
        style={StyleSheet.absoluteFill}
      />
    </Box>
  );
}
