/*
 * Shows a leg that can be ticked into a teaser, together with the line it would get there. The
 * tick follows the includeInTeaser flag of the matching single, and toggling dispatches the same
 * id. The teased line is worked out from the chosen offer of the group and the current handicap,
 * so it follows changes in either.
 */
import { useState } from 'react';
import { prefixNumberWithSign } from '#/config/text/handicaps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { createGetOverUnder } from '#/markets/model/selectors/runnerDetails';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getTeasedAmount } from '#/store/maths/getTeasedAmount';
import { getRunnerHandicap } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { TickedSelection } from '../frame/TickedSelection';
import type { BetLeg } from '../../model/betslipTypes';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { getTeaserBet } from '../../model/selectors/teaserSelectors';
import { LiveUpdateRunnerDetailsBetSlip } from '../../screen/selection/LiveUpdateRunnerDetailsBetSlip';
import { toggleTeaserLeg } from './teaserActions';

/** The line that the selection gets in the teaser, where its price stands elsewhere. */
function TeasedLine({ groupId, leg }: { groupId: number; leg: BetLeg }) {
  // The function is passed, not called, so React runs it once on mount and the line keeps its own
  // getter across renders.
  const [getOverUnder] = useState(createGetOverUnder);
  // With no offer chosen the first one is used.
  const { offers = [], chosenOfferIndex = 0 } = useStateSelector((state) => getTeaserBet(state, groupId));
  const market = useStateSelector((state) => getMarket(state, leg.marketId));
  // The handicap comes from the price cache and not from the leg, so the line shown moves with the
  // market.
  const handicap = useStateSelector(({ cache }) => getRunnerHandicap(cache, { marketSelectionId: getRunnerId(leg) }));
  const teasedOffset = offers[chosenOfferIndex]?.offset;
  // Both are compared with undefined because a handicap or an offset of 0 is a real value and must
  // still give a line.
  if (teasedOffset === undefined || handicap === undefined) return null;
  const overUnder = getOverUnder(market, leg.selectionId);
  const amount = getTeasedAmount({ teasedOffset, currentHandicap: handicap, overUnder });
  // An over or under shows the bare number, such as 47.5; other lines go through the sign prefix,
  // since there the sign is part of the line.
  const line = overUnder ? String(amount) : prefixNumberWithSign(amount);
  return (
    <Text
      fontSize="subheading"
      fontVariation="bold"
      accessibilityLabel={QVLocalisedString('betSlipContainer.teasers.newLine', { line })}
    >
      {line}
    </Text>
  );
}

/**
 * The groupId serves the teased line alone; ticking goes by selection and needs no group.
 */
interface TeaserLegItemProps {
  groupId: number;
  leg: BetLeg;
  isLast: boolean;
}

/** A selection that a teaser may take. */
export function TeaserLegItem({ groupId, leg, isLast }: TeaserLegItemProps) {
  const dispatch = useStoreDispatch();
  // One id, derived from the leg, finds the flag and names the selection to toggle, so the tick
  // shown and the one changed belong together.
  const marketSelectionId = getRunnerId(leg);
  const isTicked = useStateSelector((state) => getSingles(state)[marketSelectionId]?.includeInTeaser === true);
  return (
    <TickedSelection
      marketSelectionId={marketSelectionId}
      leg={leg}
      isTicked={isTicked}
      onToggle={() => dispatch(toggleTeaserLeg(marketSelectionId))}
      isLast={isLast}
    >
      <LiveUpdateRunnerDetailsBetSlip
        marketId={leg.marketId}
        selectionId={leg.selectionId}
        marketSelectionId={marketSelectionId}
        hideCashoutIndicator
        hidePitcherDropdown
      >
        <TeasedLine groupId={groupId} leg={leg} />
      </LiveUpdateRunnerDetailsBetSlip>
    </TickedSelection>
  );
}
