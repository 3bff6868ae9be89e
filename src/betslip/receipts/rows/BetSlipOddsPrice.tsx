/*
 * Draws the price of a placed bet in one of three ways: as a pair of before and after when there
 * is a previous price, as the plain current price, or not at all when that is empty.
 */
import { Text } from '#/design-system/sportsbook/text/Text';
import { BoostedOdds } from '../../betCell/BoostedOdds';

interface BetSlipOddsPriceProps {
  runnerDisplayCurrentOdds: string;
  /** Before a boost. */
  runnerDisplayPreviousOdds?: string;
  liveProfitBoostUsed?: boolean;
  testID?: string;
}

/** The odds at which a bet was placed. */
export function BetSlipOddsPrice({
  runnerDisplayCurrentOdds,
  runnerDisplayPreviousOdds,
  liveProfitBoostUsed,
  testID = 'odds-price',
}: BetSlipOddsPriceProps) {
  // With "+100" before and "+120" now, the pair is drawn and testID plays no part: BoostedOdds
  // gets a fixed prefix instead.
  if (runnerDisplayPreviousOdds) {
    return (
      <BoostedOdds
        priceColor="copy"
        before={runnerDisplayPreviousOdds}
        after={runnerDisplayCurrentOdds}
        liveProfitBoosted={liveProfitBoostUsed}
        prefixTestID="bet-receipt"
      />
    );
  }
  // An empty text stands for an unknown price, and null keeps a blank, still labelled Text out of
  // the row.
  if (!runnerDisplayCurrentOdds) return null;
  return (
    <Text
      color="copy"
      fontSize="subheading"
      fontVariation="bold"
      testID={testID}
      accessibilityLabel={QVLocalisedString('betSlipContainer.odds.default', {
        displayPrice: runnerDisplayCurrentOdds,
      })}
    >
      {runnerDisplayCurrentOdds}
    </Text>
  );
}
