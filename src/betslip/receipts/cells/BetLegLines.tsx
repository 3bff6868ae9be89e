/*
 * Lists the legs of a bet, each as a bold name with its line, followed by the market or the game.
 * The names come from useReceiptRunner, and a teaser's moved line from useTeasedLine. The options
 * given to BetLegLines are spread to every leg, so they hold for the whole bet.
 */
import type { BetMoney, TeaserSimpleRow } from '#/betslip/model/receipts/receiptModel';
import { formatHandicap, getShouldIncludeHandicap } from '#/config/text/handicaps';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useReceiptRunner } from '../selection/useReceiptRunner';
import { useTeasedLine } from './useTeasedLine';

interface BetLegContext {
  /** The game stands above the legs: each line tells its market instead. */
  isSameGame?: boolean;
  /** Of a teaser: what it makes of the lines. */
  edgeContext?: TeaserSimpleRow['edgeContext'];
}

/**
 * Each leg is a component of its own because its hooks may not be called inside the loop over the
 * runners.
 */
function BetLegLine({
  runner,
  isSameGame = false,
  edgeContext,
}: BetLegContext & { runner: BetMoney['runners'][number] }) {
  const { runnerName, marketName, eventName, isOverUnder } = useReceiptRunner(runner);
  const { handicap } = runner;
  const teasedLine = useTeasedLine({ runner, edgeContext });
  // An empty line leaves a space after the name, which the trim below removes.
  const ownLine = getShouldIncludeHandicap({ originalHandicap: handicap, runnerName })
    ? formatHandicap(handicap, isOverUnder)
    : '';
  // If this is empty, the separating dot is dropped with it.
  const context = isSameGame ? marketName : eventName;
  return (
    <Text color="copy" fontSize="smallcopy">
      <Text fontSize="smallcopy" fontVariation="bold">
        {`${runnerName} ${edgeContext ? teasedLine : ownLine}`.trim()}
      </Text>
      {context !== '' && ` · ${context}`}
    </Text>
  );
}

/** The legs of one of several bets, a line each. */
export const BetLegLines = ({ runners, ...context }: BetLegContext & Pick<BetMoney, 'runners'>) => (
  <Column paddingX="screenEdge" paddingBottom="small" gap="smaller">
    {runners.map((runner) => (
      <BetLegLine key={`${runner.marketId}-${runner.selectionId}`} {...context} runner={runner} />
    ))}
  </Column>
);
