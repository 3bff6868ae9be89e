/*
 * Shows the old price struck through and, beside it, the boosted one in a coloured pill. Both
 * arrive as finished texts, so nothing is calculated or formatted here. The row is a single
 * element for screen readers, which get one label with both prices in place of two bare numbers.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BodyText, Flex } from '#/design-system/talvora';
import { colorRGB, type RawColor } from '#/design-system/styles/ColorRGB';
import { corePalette } from '#/config/theme/tokens/corePalette';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { getBoostedOddsTestIds, liveProfitBoostedIconTestId } from './testIds';

const ICON_SIZE = 13;
/** The pill is as light in the dark. */
const boltColor = colorRGB(corePalette.coreRedD1);

interface BoostedOddsProps {
  oddsDisplayValue: string;
  boostedOddsDisplayValue: string;
  /**
   * Adds the bolt to the pill; the spoken label stays the same.
   */
  liveProfitBoosted?: boolean;
  /**
   * Goes in front of the ids of both prices and the pill, but not of the bolt, whose id is fixed.
   */
  prefixTestID?: string;
  /** Of the pill. */
  customBackgroundColor?: ColorToken | RawColor;
}

/** The price before a boost, and the one that the bet has with it. */
export function BoostedOdds({
  oddsDisplayValue: before,
  boostedOddsDisplayValue: after,
  liveProfitBoosted = false,
  prefixTestID,
  customBackgroundColor = 'brandTertiaryDefault',
}: BoostedOddsProps) {
  // With the prefix 'leg', the old price gets the id leg-boosted-odds-before.
  const ids = getBoostedOddsTestIds(prefixTestID);
  return (
    <Flex
      direction="row"
      align="center"
      gap="space1"
      accessible
      accessibilityLabel={QVLocalisedString('betSlipContainer.odds.boosted', { before, after })}
    >
      <BodyText strikethrough fontSize="fontSize050" color="contentSubtle" testID={ids.beforeOddsTestID}>
        {before}
      </BodyText>
      <Flex
        direction="row"
        align="center"
        gap="space025"
        px="space05"
        py="space025"
        borderRadius="borderRadius020"
        bg={customBackgroundColor}
        testID={ids.containerBoostedOddsTestID}
      >
        <BodyText strong fontSize="fontSize050" color="contentOnLight" testID={ids.afterOddsTestID}>
          {after}
        </BodyText>
        {liveProfitBoosted && (
          <Icon name="bolt" size={ICON_SIZE} fill={boltColor} testID={liveProfitBoostedIconTestId} />
        )}
      </Flex>
    </Flex>
  );
}
