import { useState } from 'react';
import { dfsOverlayZIndex } from '#/design-system/sportsbook/constants/layers';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Hundreds of prices lie between the header and the betslip beside the page. Only who comes here with the keyboard sees it. */
export function SkipToBetslip({ onSkip }: { onSkip(): void }) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Touchable
      fixed
      top={8}
      left={8}
      minHeight={44}
      paddingX="screenEdge"
      contentPosition="center"
      backgroundColor="content"
      borderRadius={4}
      zIndex={dfsOverlayZIndex}
      style={{ opacity: isFocused ? 1 : 0, pointerEvents: isFocused ? 'auto' : 'none' }}
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('betActionButton.goToBetslip')}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onInteraction={onSkip}
    >
      <Text color="link" fontVariation="bold">
        {QVLocalisedString('betActionButton.betSlip')}
      </Text>
    </Touchable>
  );
}
