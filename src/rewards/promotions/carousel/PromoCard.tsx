import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { selectGenerosityGamesPromotionCode, selectPromotionByPromoCode } from '../../model/promotionSelectors';
import { isChooseYourRewardPromotion } from '../../model/promotionState';
import { ChooseYourRewardPromoCardContent } from '../cards/ChooseYourRewardPromoCardContent';
import { QVProPromoCardContent } from '../cards/QVProPromoCardContent';
import { type PromoCardContentProps, RegularPromoCardContent } from '../cards/RegularPromoCardContent';
import { WildcardPromoCard } from '../../cardGame/WildcardPromoCard';
import type { PromosSheet } from '../optIn/OptinButton';
import { PROMO_COLUMN_WIDTH, PROMO_WIDTH } from '../promotionSizes';

interface PromoCardProps {
  promoCode: string;
  /** From 1. */
  position: number;
  totalItems: number;
  module: string;
  sheet?: PromosSheet;
  /** Takes the whole width; in a row only an offer that stands alone does. */
  isWide?: boolean;
}

/** What fits the kind of offer. */
function PromoCardContent(props: PromoCardContentProps) {
  const { customerPromotionState, isQvProPromotion } = props.promotion;
  const canChooseInPlace = useFeatureFlag(Multivariant.VESKO_CYOR_UI_UPDATE);
  const hasMembership = useFeatureFlag(Multivariant.FEZZA_QVPRO_PHASE_II);
  if (canChooseInPlace && isChooseYourRewardPromotion(customerPromotionState?.rewardDefinition)) {
    return <ChooseYourRewardPromoCardContent {...props} />;
  }
  return hasMembership && isQvProPromotion ? (
    <QVProPromoCardContent {...props} />
  ) : (
    <RegularPromoCardContent {...props} />
  );
}

/** One offer of a carousel. */
export function PromoCard({ promoCode, isWide, ...place }: PromoCardProps) {
  const promotion = useStateSelector(selectPromotionByPromoCode(promoCode));
  const hasGame = useFeatureFlag(Flag.FEZZA_STIMULUS);
  const isGame = useStateSelector(selectGenerosityGamesPromotionCode) === promoCode;
  if (!promotion) return null;
  if (hasGame && isGame) return <WildcardPromoCard />;
  return (
    <Column
      {...(!isWide && (place.totalItems === 1 ? { fill: true, maxWidth: PROMO_COLUMN_WIDTH } : { width: PROMO_WIDTH }))}
      borderWidth={1}
      borderColor="primaryAccentLighter"
      borderRadius={5}
      overflow="hidden"
      backgroundColor="content"
    >
      <PromoCardContent promotion={promotion} {...place} />
    </Column>
  );
}
