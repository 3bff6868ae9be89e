import { useState } from 'react';
import { EventCategories, EventNames, ModuleNames, PromoTagLocationValues } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { placeFor } from '#/config/dependencies/placeFor';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import { createSelectFilteredPromosFromCodes } from '#/rewards/model/promotionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

export interface PromosModalProps {
  promoCodes: readonly string[];
  /** Where the tag stands, for analytics. */
  module: string;
  onClosed: () => void;
}

const PromosModal = placeFor('PromosModal');

const inMarkets = { module: ModuleNames.COUPON, tagLocation: PromoTagLocationValues.MARKET_LEVEL };
const inBetslip = { module: ModuleNames.BETSLIP, tagLocation: PromoTagLocationValues.BETSLIP };

function describe([first, ...others]: readonly PromotionRecord[]) {
  if (first?.customerPromotionState?.hasAccepted) return LocalisedString('promotions.promoTagTextPostOptIn');
  if (others.length > 0) return LocalisedString('promotions.promoTagTextSeveral', { count: others.length + 1 });
  return first?.additionalAttributes?.promoTag ?? first?.title;
}

/** The sheet shows the promotions of its opening: whoever takes one of them still sees the others. */
function usePromosModal(promotions: readonly PromotionRecord[], location: typeof inMarkets | typeof inBetslip) {
  const { analytics } = useDependencies();
  const [shownCodes, setShownCodes] = useState<readonly string[]>();

  function log(event: typeof EventNames.PROMOS_MODAL_OPENED | typeof EventNames.PROMOS_MODAL_CLOSED) {
    const [promotion] = promotions;
    analytics.log(event, {
      eventCategory: EventCategories.PROMOS,
      eventLabel: 'Promotions',
      promoId: promotion?.promoCode,
      promoName: promotion?.name,
      ...location,
    });
  }
  function open() {
    setShownCodes(promotions.map(({ promoCode }) => promoCode));
    log(EventNames.PROMOS_MODAL_OPENED);
  }
  function forget() {
    setShownCodes(undefined);
    log(EventNames.PROMOS_MODAL_CLOSED);
  }
  const modal = shownCodes && <PromosModal promoCodes={shownCodes} module={location.module} onClosed={forget} />;
  return { open, modal };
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
  const promotions = Object.values(useStateSelector((state) => selectPromotions(state, codes)));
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
