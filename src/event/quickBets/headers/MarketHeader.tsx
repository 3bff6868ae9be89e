import { dequal } from 'dequal';
import { memo, type ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { QuickBetsMarket } from '#/services/documents/live/quickBets';
import { expansionKeyOf } from '../model/expansion';
import { MARKET_HEADER_SIZE } from '../model/rowSizes';
import { ExpandablePlayerCard } from './ExpandablePlayerCard';
import { MarketTemplate } from './MarketTemplate';

interface ExpandableHeaderBaseProps {
  label: string;
  isExpanded: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A header that opens and closes what stands below it, wherever it is pressed. */
const ExpandableHeaderBase = ({ label, isExpanded, onPress, children }: ExpandableHeaderBaseProps) => (
  <Touchable
    direction="row"
    alignChildren="center"
    minHeight={MARKET_HEADER_SIZE}
    paddingRight="screenEdge"
    backgroundColor="content"
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ expanded: isExpanded }}
    testID="ExpandableHeaderTouchable"
    onInteraction={onPress}
  >
    <Column fill>{children}</Column>
    <Icon name={isExpanded ? 'contractArrow' : 'expandArrow'} size={16} fill="link" testID="ExpandableHeaderIcon" />
  </Touchable>
);

interface MarketHeaderProps {
  market: QuickBetsMarket;
  isExpanded: boolean;
  toggleExpanded: (key: string) => void;
  showSGPTag: boolean;
}

function ChosenHeader({ market, isExpanded, toggleExpanded, showSGPTag }: MarketHeaderProps) {
  const { marketId, marketName, marketHeader, marketBlurbs, logo, options } = market;
  const toggle = () => toggleExpanded(expansionKeyOf(market));
  if (options?.useNewPlayerHeader) {
    return <ExpandablePlayerCard market={market} isExpanded={isExpanded} onPress={toggle} showSGPTag={showSGPTag} />;
  }
  if (!marketHeader) {
    return <MarketTemplate marketName={marketName} marketId={marketId} marketBlurbs={marketBlurbs} marketLogo={logo} />;
  }
  const title = marketHeader.title ?? '';
  const name = (
    <MarketTemplate marketName={title} marketId={marketId} marketBlurbs={marketBlurbs} marketLogo={marketHeader.logo} />
  );
  if (!marketHeader.isInteractable) return name;
  return (
    <ExpandableHeaderBase label={title} isExpanded={isExpanded} onPress={toggle}>
      {name}
    </ExpandableHeaderBase>
  );
}

/** What a market, or several that stand together, are about. Every answer of the service brings the same texts anew. */
export const MarketHeader = memo(ChosenHeader, dequal);
