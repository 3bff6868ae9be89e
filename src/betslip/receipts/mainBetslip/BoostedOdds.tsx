/*
 * Renders an old price struck through beside the new one on a coloured pill, with a bolt for a
 * live profit boost.
 */
import type { BackgroundColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BoostedOddsProps {
  before: string;
  after: string;
  /**
   * Applies to the old price only: 'copy' is toned down to 'subCopy', and another colour is used
   * as it is. The new price has a fixed colour to suit its pill.
   */
  priceColor: TextColor;
  liveProfitBoosted?: boolean;
  /** Of a reward that is kept for a group of customers. */
  valueBackground?: BackgroundColor;
  /**
   * Starts the test ids of both prices, such as "receipt-boosted-odds-before" by default.
   */
  prefixTestID?: string;
}

/** The price that the bet had, and what a boost made of it. */
export function BoostedOdds({
  before,
  after,
  priceColor,
  liveProfitBoosted = false,
  valueBackground = 'oddsBoostLight',
  prefixTestID = 'receipt',
}: BoostedOddsProps) {
  // The row is one accessible element whose label names both prices, since a strike-through can't
  // be heard.
  return (
    <Row
      accessible
      accessibilityRole="text"
      accessibilityLabel={QVLocalisedString('betSlipContainer.odds.boosted', { before, after })}
      alignChildren="center"
      gap="smaller"
    >
      <Text
        color={priceColor === 'copy' ? 'subCopy' : priceColor}
        textDecorationLine="line-through"
        testID={`${prefixTestID}-boosted-odds-before`}
      >
        {before}
      </Text>
      <Row backgroundColor={valueBackground} borderRadius={12} paddingX="siblingSpace" alignChildren="center">
        <Text color="oddsBoostTagText" fontVariation="bold" testID={`${prefixTestID}-boosted-odds-after`}>
          {after}
        </Text>
        {liveProfitBoosted && <Icon name="bolt" size={13} fill="oddsBoostTagText" />}
      </Row>
    </Row>
  );
}
