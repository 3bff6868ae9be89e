import { useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PromotionDetailsHTML } from './PromotionDetailsHTML';

/** Open at first: who takes an offer should have seen them. */
export function TermsAndConditions({ termsAndConditions }: { termsAndConditions: string }) {
  const [isExpanded, setIsExpanded] = useState(true);
  return (
    <Column gap="base">
      <Touchable
        minHeight={44}
        contentPosition="center"
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        onInteraction={() => setIsExpanded(!isExpanded)}
      >
        <Text color="link" fontSize="subheading" fontVariation="bold" textAlign="center" textDecorationLine="underline">
          {QVLocalisedString(
            isExpanded
              ? 'generosity.promotionsHub.promotionDetailsView.hidepromotionTermsAndConditions'
              : 'generosity.promotionsHub.promotionDetailsView.viewpromotionTermsAndConditions',
          )}
        </Text>
      </Touchable>
      {isExpanded && <PromotionDetailsHTML html={termsAndConditions} fontSize="subtitle" />}
    </Column>
  );
}
