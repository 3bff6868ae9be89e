/*
 * Lists the legs of one bet as compact lines, each with the selection, its handicap where that
 * applies, and the market or event it belongs to.
 */
import type { BetMoney } from '#/betslip/model/receipts/receiptModel';
import { formatHandicap, getShouldIncludeHandicap } from '#/config/text/handicaps';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useReceiptRunner } from '../selection/useReceiptRunner';

/**
 * A component of its own so that useReceiptRunner is called once per leg; a hook can't be called
 * inside the map below, where the number of legs may vary.
 */
function BetLegLine({ runner, isSameGame }: { runner: BetMoney['runners'][number]; isSameGame: boolean }) {
  const { runnerName, marketName, eventName, isOverUnder } = useReceiptRunner(runner);
  const { handicap } = runner;
  // The runner's name is passed along with the handicap, as the check depends on both.
  const hasLine = getShouldIncludeHandicap({ originalHandicap: handicap, runnerName });
  // Legs of the same game would all repeat one event, so their market is told instead. If the
  // chosen text is empty, the dot before it is left out too.
  const context = isSameGame ? marketName : eventName;
  return (
    <Text color="copy" fontSize="smallcopy">
      <Text fontSize="smallcopy" fontVariation="bold">
        {hasLine ? `${runnerName} ${formatHandicap(handicap, isOverUnder)}` : runnerName}
      </Text>
      {context !== '' && ` · ${context}`}
    </Text>
  );
}

/**
 * Market and selection ids together form the React key, so a pair must not occur twice within one
 * bet's runners.
 */
interface BetLegLinesProps extends Pick<BetMoney, 'runners'> {
  /** The game stands above them: each line tells its market instead. */
  isSameGame?: boolean;
}

/** The legs of one of several bets, a line each. */
export const BetLegLines = ({ runners, isSameGame = false }: BetLegLinesProps) => (
  <Column paddingX="screenEdge" paddingBottom="small" gap="smaller">
    {runners.map((runner) => (
      <BetLegLine key={`${runner.marketId}-${runner.selectionId}`} runner={runner} isSameGame={isSameGame} />
    ))}
  </Column>
);
