import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { QuickBetsMarket } from '#/services/documents/live/quickBets';
import { PlayerCardHeader } from './PlayerCardHeader';
import { toPlayerCardContent } from './playerCardContent';

interface ExpandablePlayerCardProps {
  market: QuickBetsMarket;
  isExpanded: boolean;
  onPress: () => void;
  showSGPTag: boolean;
}

/** A player whose markets open and close with the arrow alone: on the card stand figures that scroll. */
export function ExpandablePlayerCard({ market, isExpanded, onPress, showSGPTag }: ExpandablePlayerCardProps) {
  const isFromMarketHeader = useFeatureFlag(Flag.TRAVOK_QUICK_BETS_MARKET_HEADER_FOR_PLAYER_HEADER);
  const { isInteractable, ...content } = toPlayerCardContent(market, isFromMarketHeader);
  const stats = market.statsBar?.stats;
  const card = { ...content, showSGPTag };
  if (!isInteractable) {
    return (
      <Row paddingX="screenEdge" paddingY="siblingSpace" backgroundColor="content">
        <PlayerCardHeader {...card} stats={stats} />
      </Row>
    );
  }
  return (
    <Row paddingLeft="screenEdge" paddingY="siblingSpace" alignChildren="center" backgroundColor="content">
      <PlayerCardHeader {...card} stats={isExpanded && stats?.length ? stats : undefined} />
      <Touchable
        width={48}
        minHeight={44}
        alignChildren="center"
        contentPosition="center"
        accessibilityRole="button"
        accessibilityLabel={content.title}
        accessibilityState={{ expanded: isExpanded }}
        testID="ArrowAction"
        onInteraction={onPress}
      >
        <Icon name={isExpanded ? 'contractArrow' : 'expandArrow'} size={16} fill="link" testID="ArrowActionIcon" />
      </Touchable>
    </Row>
  );
}
