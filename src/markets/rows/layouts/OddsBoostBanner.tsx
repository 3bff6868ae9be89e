import Svg, { Path } from 'react-native-svg';
import { isNative } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Tag } from '#/design-system/shared/tags/Tag';

const HEIGHT = 32;
/** With its frame. */
export const ODDS_BOOST_BANNER_HEIGHT = HEIGHT + 2;
const ARROW_DEPTH = 16;
const PRICES_WIDTH = isNative ? 135 : 128;

/** Stands over two prices: what the odds were, and what they are now. */
export function OddsBoostBanner() {
  const { backgroundColors, other, spacing } = useStyleTheme();
  const { titleWidth, height } = other.oddsBoostBanner;
  return (
    <Row
      backgroundColor="oddsBoostLight"
      borderColor="oddsBoost"
      borderTopWidth={1}
      borderBottomWidth={1}
      overflow="hidden"
    >
      {/* Larger than the strip: its edges cut the drawing off. */}
      <Column fill height={HEIGHT} right="small" bottom="smallest">
        <Icon name="boosts" size={36} fill="oddsBoost" />
      </Column>
      <Row width={PRICES_WIDTH} height={HEIGHT} backgroundColor="oddsBoost">
        <Column width={titleWidth} contentPosition="center" backgroundColor="oddsBoostLight">
          <Text textAlign="center" color="oddsBoostTagText" fontSize="tinycopy" fontVariation="condensed">
            {QVLocalisedString('cards.oddsBoost.wasTitle')}
          </Text>
        </Column>
        <Svg width={ARROW_DEPTH} height={HEIGHT} aria-hidden>
          <Path d={`M0 0L${ARROW_DEPTH} ${HEIGHT / 2}L0 ${HEIGHT}z`} fill={backgroundColors.oddsBoostLight} />
        </Svg>
        <Column
          width={titleWidth}
          shrink
          marginLeft={isNative ? 'siblingSpace' : 'small'}
          alignChildren="start"
          contentPosition="center"
        >
          <Tag
            title={QVLocalisedString('cards.oddsBoost.nowTitle')}
            height={height}
            backgroundColour="content"
            textColour="copy"
            fontSize="tinycopy"
          />
        </Column>
      </Row>
      <Column width={spacing.smaller} backgroundColor="oddsBoost" />
    </Row>
  );
}
