/*
 * Draws a minus and a plus button around the label of the current line, so that a customer can
 * move a bet along a list of options. The market and selection ids from the caller give the
 * position in that list, and a press hands the neighbour's ids back through `onInteraction`.
 * Nothing is kept here about the chosen line: the label changes once the caller passes the new
 * ids. The store only decides whether both buttons are locked.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { MarketStatus } from '#/services/documents/betting';
import type { ById, CachedMarket } from '#/store/content/contentRecords';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { Icon } from '../../sportsbook/icons/Icon';
import { Row } from '../../sportsbook/layout/Row';
import { Touchable } from '../../sportsbook/press/Touchable';
import { Text } from '../../sportsbook/text/Text';
import { findLineIndex } from './pulseLines';
import type { PulseOption } from './pulseTypes';

interface BetTailoringProps {
  marketId: string;
  selectionId: number;
  options: readonly PulseOption[];
  eventName?: string;
  marketInfos: ById<Pick<CachedMarket, 'marketName'>>;
  onInteraction: (selectionId: number, marketId: string) => void;
}

interface MinusAndPlusButtonProps {
  onInteraction: () => void;
  iconName: 'removeCircle' | 'addCircle';
  disabled: boolean;
}

export function MinusAndPlusButton({ onInteraction, iconName, disabled }: MinusAndPlusButtonProps) {
  return (
    <Touchable
      effect="opacity"
      hitSlop={12}
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      accessibilityLabel={QVLocalisedString(
        iconName === 'addCircle' ? 'quickbets.stepper.plus' : 'quickbets.stepper.minus',
      )}
      disabled={disabled}
      onInteraction={onInteraction}
    >
      <Icon name={iconName} size={20} fill={disabled ? 'disabled' : 'link'} />
    </Touchable>
  );
}

/** Locked while the line can't be bet, unless there is an open one in another market to step to. */
export const createMapStateToProps =
  () =>
  ({ cache }: RootState, { marketId, options }: Pick<BetTailoringProps, 'marketId' | 'options'>) => {
    const { markets } = cache.cmsContent;
    // A market that the cache doesn't hold counts as closed, just like a suspended one.
    const isOpen = (id: string) => {
      const market = markets[id];
      return market !== undefined && market.marketStatus !== MarketStatus.SUSPENDED;
    };
    // With the current market suspended and another option's market open, this is true and the
    // buttons stay usable. If the other options all belong to the same suspended market, it is
    // false and they lock.
    const hasWayOut = options.some((option) => option.marketId !== marketId && isOpen(option.marketId));
    return { lockButtons: !marketId || (!isOpen(marketId) && !hasWayOut) };
  };

/** Steps through the alternative lines of a bet. */
export function BetTailoring({
  marketId,
  selectionId,
  options,
  eventName,
  marketInfos,
  onInteraction,
}: BetTailoringProps) {
  const { analytics } = useDependencies();
  // `useState` calls the factory on the first render only, so one selector function serves this
  // component for as long as it is mounted.
  const [mapState] = useState(createMapStateToProps);
  const lockButtons = useStateSelector((state) => mapState(state, { marketId, options }).lockButtons);
  // Without a market id the index is -1, `options[-1]` is undefined and nothing is drawn. The
  // early return has to stay below the hooks, which must run in the same order on every render.
  const index = marketId ? findLineIndex(options, { marketId, selectionId }) : -1;
  const current = options[index];
  if (!current) return null;

  function step(by: -1 | 1) {
    // Past either end there is no neighbour, and the caller isn't told of a step.
    const next = options[index + by];
    if (next) onInteraction(next.selectionId, next.marketId);
    analytics?.log(EventNames.PULSE_MARKET_LINE_UPDATED, {
      eventName: [eventName],
      module: 'Pulse',
      marketName: marketInfos[marketId]?.marketName,
    });
  }

  return (
    <Row alignChildren="center" contentPosition="center">
      <MinusAndPlusButton
        iconName="removeCircle"
        disabled={lockButtons || index === 0}
        onInteraction={() => step(-1)}
      />
      <Text fontSize="default" fontVariation="bold" marginX="siblingSpace">
        {current.label}
      </Text>
      <MinusAndPlusButton
        iconName="addCircle"
        disabled={lockButtons || index === options.length - 1}
        onInteraction={() => step(1)}
      />
    </Row>
  );
}
