import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { MARKET_HEADER_SIZE } from '../model/rowSizes';
import { MarketBlurbs } from './MarketBlurbs';

const FRAME_SIZE = 48;
const logoStyle = { width: 32, height: 32 };

interface MarketTemplateProps {
  marketName: string;
  marketId: string;
  marketBlurbs?: readonly string[];
  marketLogo?: string;
}

/** Names a market. */
export function MarketTemplate({ marketName, marketId, marketBlurbs = [], marketLogo }: MarketTemplateProps) {
  const hasSGM = useStateSelector((state) => getMarket(state, marketId)?.hasSGM === true);
  const hasOwnBlurbRows = useFeatureFlag(Flag.NOKK_ENABLE_QUICK_BETS_NEW_MARKET_BLURBS);
  return (
    <Row
      minHeight={MARKET_HEADER_SIZE}
      alignChildren="center"
      gap="siblingSpace"
      paddingX="screenEdge"
      paddingY="smaller"
      backgroundColor="content"
    >
      {marketLogo ? (
        <Circle size={FRAME_SIZE} borderWidth={1} borderColor="internal">
          <Image src={marketLogo} resizeMode="contain" style={logoStyle} />
        </Circle>
      ) : null}
      <Column fill>
        <Row alignChildren="center" contentDistribution="space-between" gap="siblingSpace">
          <Text shrink fontSize="subheading" fontVariation="700" numberOfLines={2}>
            {marketName}
          </Text>
          {hasSGM && <SGPTag />}
        </Row>
        {marketBlurbs.length > 0 && !hasOwnBlurbRows && <MarketBlurbs marketBlurbs={marketBlurbs} />}
      </Column>
    </Row>
  );
}
