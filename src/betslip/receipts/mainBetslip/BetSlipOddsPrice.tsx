/*
 * Shows the price of a bet in one of three ways: as a boosted pair, as a single price, or not at
 * all when there is none.
 */
import { Text } from '#/design-system/sportsbook/text/Text';
import { BoostedOdds } from './BoostedOdds';

interface BetSlipOddsPriceProps {
  runnerDisplayCurrentOdds: string;
  /** Before a boost. */
  runnerDisplayPreviousOdds?: string;
  liveProfitBoostUsed?: boolean;
}

/** The odds at which a bet was placed. */
export function BetSlipOddsPrice({
  runnerDisplayCurrentOdds,
  runnerDisplayPreviousOdds,
  liveProfitBoostUsed,
}: BetSlipOddsPriceProps) {
  // The previous price alone selects the boosted view, so liveProfitBoostUsed has no effect
  // without it. An empty string counts as no previous price.
  if (runnerDisplayPreviousOdds) {
    return (
      <BoostedOdds
        priceColor="copy"
        before={runnerDisplayPreviousOdds}
        after={runnerDisplayCurrentOdds}
        liveProfitBoosted={liveProfitBoostUsed}
      />
    );
  }
  // Callers may pass an empty price, as for a row without odds of its own; no empty text element
  // is left behind.
  if (!runnerDisplayCurrentOdds) return null;
  return (
    <Text
      color="copy"
      fontVariation="bold"
      testID="odds-price"
      accessibilityLabel={QVLocalisedString('betSlipContainer.odds.default', {
        displayPrice: runnerDisplayCurrentOdds,
      })}
    >
      {runnerDisplayCurrentOdds}
    </Text>
  );
}
