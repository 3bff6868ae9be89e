/*
 * Shows a player's figure against the line of a bet on two bars side by side: one of 80% of the
 * width fills up to the line, one of 20% fills beyond it. Without a line or a known side it falls
 * back to a label with the bare figure, or to nothing.
 */
import { isNative } from '#/config/platform/platformChecks';
import { ProgressBar } from '#/design-system/shared/progress/ProgressBar';
import { ProgressBarVariants } from '#/design-system/sportsbook/constants/ProgressBarVariants';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getStatTypeFromMarket } from '#/betslip/receipts/rows/getRunnerDetailsAccessibilityLabel';
import { OverUnderType } from '../../model/myBetsVocabulary';

/** How far beyond the line the end zone reaches, as a part of the line. */
const END_ZONE = 0.2;

/**
 * Also settles whether there are bars: a side missing here gives undefined, which takes the path
 * without a line.
 */
const endZones: Readonly<Record<string, ProgressBarVariants>> = {
  [OverUnderType.OVER]: ProgressBarVariants.isEndzoneOver,
  [OverUnderType.UNDER]: ProgressBarVariants.isEndzoneUnder,
};

interface MyBetsPlayerStatsProps {
  /** Null before there is a figure. */
  currentStats: number | null;
  /** The line of the bet. */
  handicap?: number;
  overOrUnder?: string;
  marketName?: string;
}

/** How a player stands against the line of a bet; without a line, what they have done. */
export function MyBetsPlayerStats({ currentStats, handicap, overOrUnder = '', marketName }: MyBetsPlayerStatsProps) {
  const endZone = endZones[overOrUnder];
  const statType = getStatTypeFromMarket(marketName);
  // A handicap of 0 counts as no line too; it would give both bars a maximum of 0.
  if (!handicap || !endZone) {
    if (!statType || currentStats === null) return null;
    return (
      <Text color="copy" fontSize="smallcopy" marginTop="smaller">
        {QVLocalisedString('myBets.playerProps.label', { statType })} <Text fontVariation="bold">{currentStats}</Text>
      </Text>
    );
  }
  // Null and 0 both leave the bars empty, so they are told apart here: null shows a dash in the
  // pre-game variants, 0 shows as 0.
  const isPreGame = currentStats === null;
  const current = currentStats ?? 0;
  const displayValue = currentStats ?? '–';
  // Equality is enough. With a line of 25.5, a figure of 20 fills the first bar to 20 of 25.5 and
  // leaves the second at 0; a figure of 28 fills the first and puts 2.5 of 5.1 in the second.
  const hasReachedLine = current >= handicap;
  // One bar shows the counter at a time, the second from the line on, and that bar is raised so
  // that its neighbour can't cover the counter near the join.
  return (
    <Row marginTop={isNative ? 'siblingSpace' : 'smaller'} paddingY="siblingSpace" testID="my-bets-player-stats">
      <Box width="80%" zIndex={hasReachedLine ? 0 : 1}>
        <ProgressBar
          currentValue={Math.min(current, handicap)}
          maximum={handicap}
          displayValue={displayValue}
          variant={isPreGame ? ProgressBarVariants.isProgressPreGame : ProgressBarVariants.isProgressDefault}
          showCounter={!hasReachedLine}
          hasSeparator
        />
      </Box>
      <Box width="20%" zIndex={hasReachedLine ? 1 : 0}>
        <ProgressBar
          currentValue={Math.max(current - handicap, 0)}
          maximum={END_ZONE * handicap}
          displayValue={displayValue}
          handicap={handicap}
          showCounter={hasReachedLine}
          variant={isPreGame ? ProgressBarVariants.isEndzonePreGame : endZone}
        />
      </Box>
    </Row>
  );
}
