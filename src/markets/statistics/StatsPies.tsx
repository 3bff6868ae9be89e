/*
 * Shows how others bet on the spread as up to two pies, one by money and one by bets, with the
 * leading share written in the middle. StatsPiesContainer has formatPieChartData turn the
 * statistics into slices and leaves out a pie, title included, when its list is empty.
 * StatsPieChart then draws the slices with the native view or with the SVG ring. Both take
 * percentages and colours as two lists matched by index, so the two must come from the same slices
 * in the same order.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { CouponStats } from '#/services/documents/couponStats';
import { formatPieChartData, type PieSlice, type TeamNames } from './spreadPies';
import { AndroidPieChart } from './AndroidPieChart';
import { PieChart } from './PieChart';

/** Of the record of the teams and the pies beside it. */
export const COUPON_STATS_HEIGHT = 106;
/**
 * The SVG ring has a fixed size of 58 as well, so both have to change together or the text no
 * longer sits in its centre.
 */
const PIE_SIZE = 58;

function StatsPieChart({ slices }: { slices: readonly PieSlice[] }) {
  // The flag is read first so that its hook runs on each render; behind the platform check it
  // could be skipped.
  const isNative = useFeatureFlag(Flag.NATIVE_PIE_COMPONENT) && isAndroidDevice;
  const { spacing } = useStyleTheme();
  // Sorts a copy, because the arcs must keep the order of the slices. Shares of 35 and 65 make the
  // second slice the leader; on equal shares the sort is stable and the first one leads. An empty
  // list has no leader and draws nothing.
  const [leader] = slices.toSorted((first, second) => second.percentage - first.percentage);
  if (!leader) return null;
  const percentages = slices.map(({ percentage }) => percentage);
  const colors = slices.map(({ color }) => color);
  // With two slices that make up 100, a leader at 50 means a tie, so the centre names no team and
  // sets the figure in another size.
  const isEven = leader.percentage === 50;
  // The centre text lies over the chart in an absolute column, so it is the same for both ways of
  // drawing. The native pie gets a padding of 2 when one slice takes all of it, otherwise 4.
  return (
    <Box width={PIE_SIZE} height={PIE_SIZE} accessible accessibilityLabel={`${leader.percentage}% ${leader.teamCode}`}>
      {isNative ? (
        <AndroidPieChart
          style={{ flex: 1, marginVertical: spacing.base }}
          piePercentages={percentages}
          pieColors={colors}
          arcPadding={leader.percentage === 100 ? 2 : 4}
        />
      ) : (
        <PieChart percentages={percentages} colors={colors} />
      )}
      <Column absolute width="100%" height="100%" alignChildren="center" contentPosition="center">
        <Text fontSize={isEven ? 'subheading' : 'subtitle'} fontVariation="bold">{`${leader.percentage}%`}</Text>
        {!isEven && (
          <Text fontSize="tinycopy" fontVariation="bold">
            {leader.teamCode}
          </Text>
        )}
      </Column>
    </Box>
  );
}

/**
 * Each title line is its own React key, so the lines of one title must differ.
 */
const StatsPieGroup = ({ title, slices }: { title: readonly string[]; slices: readonly PieSlice[] }) => (
  <Column alignChildren="center" contentDistribution="space-between" gap="smallest">
    <Column alignChildren="center">
      {title.map((line) => (
        <Text key={line} fontSize="tinycopy" fontVariation="condensed" textAlign="center" numberOfLines={1}>
          {line}
        </Text>
      ))}
    </Column>
    <StatsPieChart slices={slices} />
  </Column>
);

interface StatsPiesContainerProps {
  selections?: CouponStats['selections'];
  /**
   * Strips the optional layers of the document type, so the caller has to supply an object. An
   * empty one is accepted by the type, and CouponStats passes that when the answer has no spread.
   */
  spread: NonNullable<NonNullable<CouponStats['widgets']>['spread']>;
  teamNames: TeamNames;
}

/** Whom others back on the spread: by their money and by their bets. */
export function StatsPiesContainer({ selections, spread, teamNames }: StatsPiesContainerProps) {
  const { colors: themeColors } = useStyleTheme();
  const { money, bet } = formatPieChartData({ spread, selections, themeColors, teamNames });
  const titles = QVLocalisedString('statsAndInsights.spreadWidget.groups.title');
  return (
    <Row
      width="100%"
      height={COUPON_STATS_HEIGHT}
      alignChildren="center"
      contentDistribution="space-around"
      gap="siblingSpace"
      backgroundColor="cardHighlight"
      borderRadius={4}
    >
      {money.length > 0 && <StatsPieGroup title={[titles.money, titles.spread]} slices={money} />}
      {bet.length > 0 && <StatsPieGroup title={[titles.bets, titles.spread]} slices={bet} />}
    </Row>
  );
}
