import { dequal } from 'dequal';
import { memo } from 'react';
import type { QuickBetsMarket } from '#/services/documents/live/quickBets';
import { expansionKeyOf } from '../model/expansion';
import { ExpandableHeaderBase } from './ExpandableHeaderBase';
import { ExpandablePlayerCard } from './ExpandablePlayerCard';
import { MarketTemplate } from './MarketTemplate';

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
