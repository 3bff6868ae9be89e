import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { OddsChange } from '#/store/prices/movement';

const SHOWN_FOR_MS = 5000;

/** Of a price that has moved, with its arrow. */
export const oddsChangeColors = {
  [OddsChange.INCREASE]: 'success',
  [OddsChange.DECREASE]: 'bettingOddsDecrease',
  [OddsChange.NONE]: 'copy',
} as const;

interface OddsChangeIconProps {
  oddsChange: OddsChange;
  /** Gets NONE once the arrow has been seen. Without it the arrow stays for as long as its owner wants. */
  setOddsChange?: (change: OddsChange) => void;
}

/** Tells which way a price has moved. */
export function OddsChangeIcon({ oddsChange, setOddsChange }: OddsChangeIconProps) {
  // Its owner is told even if the arrow has gone meanwhile: the move is no news any more.
  const clearOddsChangeStateAfterFiveSeconds = (change: OddsChange) =>
    void setTimeout(() => setOddsChange?.(change), SHOWN_FOR_MS);
  const fadeIn = setOddsChange
    ? FadeIn.withCallback((isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(clearOddsChangeStateAfterFiveSeconds, OddsChange.NONE);
      })
    : FadeIn;
  return (
    <Animated.View
      entering={fadeIn}
      exiting={FadeOut}
      layout={LinearTransition}
      testID={`oddsChangeIcon-${oddsChange}`}
    >
      <Icon
        name={oddsChange === OddsChange.INCREASE ? 'oddsIncrease' : 'oddsDecrease'}
        width={8}
        height={5}
        fill={oddsChangeColors[oddsChange]}
      />
    </Animated.View>
  );
}
