import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import { createSelectFilteredPromosFromCodes } from '#/rewards/model/promotionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { inBetslip, inMarkets, usePromosModal } from './usePromosModal';

function describe([first, ...others]: readonly PromotionRecord[]) {
  if (first?.customerPromotionState?.hasAccepted) return LocalisedString('promotions.promoTagTextPostOptIn');
  if (others.length > 0) return LocalisedString('promotions.promoTagTextSeveral', { count: others.length + 1 });
  return first?.additionalAttributes?.promoTag ?? first?.title;
}

interface PromoTagProps {
  codes: readonly string[];
  /** There it has a text, too. */
  isInBetslip?: boolean;
  disabled?: boolean;
  marginRight?: Space;
}

/** Promotions that apply to these markets: a press shows them. Nothing for codes that nobody knows. */
export function PromoTag({ codes, isInBetslip = false, disabled = false, marginRight }: PromoTagProps) {
  const [selectPromotions] = useState(createSelectFilteredPromosFromCodes);
  const promotions = [...useStateSelector((state) => selectPromotions(state, codes)).values()];
  const { open, modal } = usePromosModal(promotions, isInBetslip ? inBetslip : inMarkets);
  const [promotion] = promotions;
  if (!promotion) return null;

  const text = describe(promotions);
  const color = disabled ? 'disabledCopy' : 'link';
  return (
    <>
      <Touchable
        direction="row"
        alignChildren="center"
        alignSelf="start"
        gap="smaller"
        marginRight={marginRight}
        hitSlop={10}
        effect="opacity"
        accessibilityRole="button"
        // Without a text of its own it shows the title.
        accessibilityLabel={[...new Set([promotion.title, text])].filter(Boolean).join(', ')}
        disabled={disabled}
        onInteraction={open}
      >
        <Icon name="promos" size={17} {...(disabled && { fill: color })} />
        {isInBetslip && (
          <Text fontSize="smallcopy" color={color}>
            {text}
          </Text>
        )}
      </Touchable>
      {modal}
    </>
  );
}
