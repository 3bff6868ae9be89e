/*
 * Shows a price in one of two forms: a boosted pair when there are earlier odds, otherwise the
 * plain current odds.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { BodyText } from '#/design-system/talvora';
import { BoostedOdds } from '../../../kit/odds/BoostedOdds';

interface OddsPriceProps {
  currentOdds: string;
  /** Before a boost. */
  previousOdds?: string;
  liveProfitBoostUsed?: boolean;
  /**
   * Marks the plain price; the boosted pair has a fixed prefix instead.
   */
  testID?: string;
}

/** The odds at which a bet was placed. */
export function OddsPrice({ currentOdds, previousOdds, liveProfitBoostUsed, testID }: OddsPriceProps) {
  if (previousOdds) {
    return (
      <BoostedOdds
        oddsDisplayValue={previousOdds}
        boostedOddsDisplayValue={currentOdds}
        liveProfitBoosted={liveProfitBoostUsed}
        prefixTestID="bet-receipt"
      />
    );
  }
  // Reached without earlier odds; an empty price then leaves no empty text behind.
  if (!currentOdds) return null;
  return (
    <BodyText
      strong
      fontSize="fontSize050"
      color="contentDefault"
      accessibilityLabel={LocalisedString('betReceipt.details.odds', { displayPrice: currentOdds })}
      testID={testID}
    >
      {currentOdds}
    </BodyText>
  );
}
