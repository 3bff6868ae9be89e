/*
 * Shows a bet's former price struck through beside its boosted one, the latter on a coloured tag.
 * The tag takes the colour that the reward's exclusivity names if the theme has it, and a default
 * otherwise. The row is one accessible element whose label holds both prices, so a screen reader
 * gets them in one sentence.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import type { BackgroundColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RewardExclusivity } from '#/rewards/model/rewardKinds';

interface BoostedOddsProps {
  before: string;
  after: string;
  priceColor: TextColor;
  /**
   * Adds the bolt after the new price, inside the tag.
   */
  liveProfitBoosted?: boolean;
  /** Of the boost: a reward that is kept for a group of customers has a colour of its own. */
  rewardExclusivity?: RewardExclusivity;
  prefixTestID?: string;
}

/** The price that the bet had, and what a boost made of it. */
export function BoostedOdds({
  before,
  after,
  priceColor,
  liveProfitBoosted = false,
  rewardExclusivity,
  prefixTestID = '',
}: BoostedOddsProps) {
  const { backgroundColors } = useStyleTheme();
  const { betReceiptValueBackground: ownColor = '' } = rewardExclusivity?.colors ?? {};
  // The name of the colour comes with the reward, so it is checked against the theme's own keys
  // before the cast to BackgroundColor. A reward without colours, or with a colour that the theme
  // lacks, ends at 'oddsBoostLight'.
  const valueBackground = Object.hasOwn(backgroundColors, ownColor) ? (ownColor as BackgroundColor) : 'oddsBoostLight';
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
        fontSize="subheading"
        textDecorationLine="line-through"
        testID={`${prefixTestID}-boosted-odds-before`}
      >
        {before}
      </Text>
      <Row
        backgroundColor={valueBackground}
        borderRadius={12}
        paddingX="siblingSpace"
        alignChildren="center"
        testID={`${prefixTestID}-container-boosted-odds`}
      >
        <Text
          color="oddsBoostTagText"
          fontSize="subheading"
          fontVariation="bold"
          testID={`${prefixTestID}-boosted-odds-after`}
        >
          {after}
        </Text>
        {liveProfitBoosted && <Icon name="bolt" size={13} fill="lpbBolt" testID="live-profit-boosted-icon" />}
      </Row>
    </Row>
  );
}
