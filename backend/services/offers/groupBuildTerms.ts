import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import { bannerOf } from '../wire/pictures.ts';

export const GROUP_BUILD_TERMS_CODE = 'PTLSTATIC';
const title = 'Pass the Leg';

/** Kept beside the promotions, though there is nothing to win. */
export const groupBuildTerms: PromotionRecord = {
  promoCode: GROUP_BUILD_TERMS_CODE,
  title,
  description: 'Up to 25 legs from you and your friends make one group build. Each of you bets on it for themselves.',
  termsAndConditions:
    'A group build can go on a betslip once it has 3 legs from 2 friends. Odds are those of the moment in which a bet is placed. Legs can only be removed by whoever added them.',
  imageEntities: { carousel: { 'url@1x': bannerOf(title, '#0b2a4a'), alt: title, width: 312, height: 110 } },
};
