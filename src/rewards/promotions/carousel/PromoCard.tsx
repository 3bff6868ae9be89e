import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionByPromoCode } from '../../model/promotionSelectors';
import { isChooseYourRewardPromotion } from '../../model/promotionState';
import { ChooseYourRewardPromoCardContent } from '../cards/ChooseYourRewardPromoCardContent';
import { RegularPromoCardContent } from '../cards/RegularPromoCardContent';
import { PROMO_WIDTH } from '../promotionSizes';

interface PromoCardProps {
  promoCode: string;
  /** From 1. */
  position: number;
  totalItems: number;
  module: string;
  /** Of the promo tag whose sheet the card stands in. */
  tagLocation?: string;
  /** Takes the whole width; in a row only an offer that stands alone does. */
  isWide?: boolean;
}

/** One offer of a carousel. */
export function PromoCard({ promoCode, isWide, ...place }: PromoCardProps) {
  const promotion = useStateSelector(selectPromotionByPromoCode(promoCode));
  const canChooseInPlace = useFeatureFlag(Multivariant.VESKO_CYOR_UI_UPDATE);
  if (!promotion) return null;
  const hasChoice = isChooseYourRewardPromotion(promotion.customerPromotionState?.rewardDefinition);
  const Content = canChooseInPlace && hasChoice ? ChooseYourRewardPromoCardContent : RegularPromoCardContent;
  return (
    <Column
      {...(!isWide && (place.totalItems === 1 ? { fill: true } : { width: PROMO_WIDTH }))}
      borderWidth={1}
      borderColor="primaryAccentLighter"
      borderRadius={5}
      overflow="hidden"
      backgroundColor="content"
    >
      <Content promotion={promotion} {...place} />
    </Column>
  );
}
