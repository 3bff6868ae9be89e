import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { roomForText } from '#/config/theme/textScale';
import { getEventName } from '#/store/content/contentNames';
import type { ById, CachedMarket } from '#/store/content/contentRecords';
import { getRunnerId } from '#/store/core/getRunnerId';
import { calcOddsChange, OddsChange } from '#/store/prices/movement';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { InterestedMarketsLifecycleHandler } from '../interest/InterestedIds';
import { BetTailoring } from './BetTailoring';
import { findLineIndex, type PulseLine } from './pulseLines';
import type { PulseItem, PulseOption } from './pulseTypes';

/**
 * A single's line and how its price compares with that of the line before. One that the card no longer offers gives way
 * to the card's own: the button would sell it under the other's words.
 */
export function usePulseLine({ marketId, selectionId, options = [] }: PulseItem) {
  const { store } = useDependencies();
  const [chosen, choose] = useState<{ line: PulseLine; oddsChange: OddsChange }>();
  const isOffered = chosen && options.some((option) => getRunnerId(option) === getRunnerId(chosen.line));
  const { line, oddsChange } = isOffered ? chosen : { line: { marketId, selectionId }, oddsChange: OddsChange.NONE };

  function stepTo(nextSelectionId: number, nextMarketId: string) {
    const next = { marketId: nextMarketId, selectionId: nextSelectionId };
    const infos = getRunnerInfos(store.getState());
    const oddsOf = (runner: PulseLine) => infos[getRunnerId(runner)]?.decimalDisplayOdds;
    choose({ line: next, oddsChange: calcOddsChange({ prevOdds: oddsOf(line), nextOdds: oddsOf(next) }) });
  }
  return { line, oddsChange, stepTo };
}

interface PulseLinesProps {
  item: PulseItem;
  options: readonly PulseOption[];
  line: PulseLine;
  onStep: (selectionId: number, marketId: string) => void;
}

/** The alternative lines of a single: what the current one says, and the way to the others. */
export function PulseLines({ item, options, line, onStep }: PulseLinesProps) {
  const marketInfos: ById<CachedMarket> = useStateSelector(({ cache }) => {
    const { markets } = cache.cmsContent;
    return Object.fromEntries(options.map(({ marketId }) => [marketId, markets[marketId]]));
  }, shallowEqual);
  // A card of the home page doesn't name its event, but its market does.
  const eventId = item.eventId ?? marketInfos[line.marketId]?.eventId;
  const eventName = useStateSelector((state) => getEventName(state, eventId));
  const current = options[findLineIndex(options, line)];
  if (!current) return null;
  return (
    <Column>
      {/* The strip keeps only the first line's price current. */}
      <InterestedMarketsLifecycleHandler uniqueKey={`pulse-line-${item.id}`} idsToFetch={[line.marketId]} />
      <Column height={roomForText(45)} contentPosition="center">
        <Text
          fontSize="smallcopy"
          lineHeight={15}
          numberOfLines={3}
          {...(!isNative && { maxHeight: '3.5em' as never })}
        >
          {current.selectionDescription}
        </Text>
      </Column>
      <BetTailoring
        {...line}
        options={options}
        eventName={eventName}
        marketInfos={marketInfos}
        onInteraction={onStep}
      />
    </Column>
  );
}
