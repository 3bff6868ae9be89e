/*
 * Lets a customer move a bet to the line before or after the current one. The component holds no
 * line of its own: it finds the current one in `options` from the ids it is given, and a press
 * reports the neighbour's ids through `onInteraction`. The label moves only when the parent hands
 * those ids back as props. The store decides whether both buttons are locked.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { ById, CachedMarket } from '#/store/content/contentRecords';
import { useStateSelector } from '#/store/useStateSelector';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { createMapStateToProps } from './betTailoringState';
import { findLineIndex } from './pulseLines';
import type { PulseOption } from './pulseTypes';

interface BetTailoringProps {
  marketId: string;
  selectionId: number;
  options: readonly PulseOption[];
  eventName?: string;
  marketInfos: ById<Pick<CachedMarket, 'marketName'>>;
  /**
   * Takes the selection first and the market second, the reverse of the order of the props above.
   */
  onInteraction: (selectionId: number, marketId: string) => void;
}

interface MinusAndPlusButtonProps {
  onInteraction: () => void;
  iconName: 'removeCircle' | 'addCircle';
  disabled: boolean;
}

/**
 * `iconName` picks both the picture and the spoken label, so the two can't disagree.
 */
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
  // React calls the factory once, on mounting, and keeps the mapper it returns. Each mounted
  // stepper so has one mapper of its own across its renders.
  const [mapState] = useState(createMapStateToProps);
  const lockButtons = useStateSelector((state) => mapState(state, { marketId, options }).lockButtons);
  const index = marketId ? findLineIndex(options, { marketId, selectionId }) : -1;
  // An index of -1 reads `undefined`, so a bet whose line isn't among the options draws no
  // stepper. The return has to stay below the hooks.
  const current = options[index];
  if (!current) return null;

  function step(by: -1 | 1) {
    // Steps go by place in `options`, not by the size of the number. From index 1 of three, minus
    // gives 0 and plus gives 2; past either end there is no entry, and the parent isn't called.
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
