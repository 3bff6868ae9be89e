import type { MultivariantPayloads } from './multivariant';

/** Why a caller asks for the home experiment. */
export const H20Variant = { HOMEPAGE: 'HOMEPAGE', PERSONALIZATION: 'PERSONALIZATION' } as const;
export type H20Variant = (typeof H20Variant)[keyof typeof H20Variant];

/** Variants of the home experiment, as the experiment service sends them; others exist. */
export const H20MultiVariants = { OG: 'og', PERSONALIZED: 'personalized' } as const;
export type H20MultiVariants = (typeof H20MultiVariants)[keyof typeof H20MultiVariants];

/** Pills of the event header that can be open at first. */
export const NewEventHeaderPills = { STREAM: 'STREAM', VIZ: 'VIZ' } as const;
export type NewEventHeaderPills = (typeof NewEventHeaderPills)[keyof typeof NewEventHeaderPills];

export const PulseNarrativeExpMultiVariants = {
  NARRATIVE: 'narrative',
  SHORTER_TITLE_COMBINED_NARRATIVE: 'shorter_title_combined_narrative',
} as const;
export type PulseNarrativeExpMultiVariants =
  (typeof PulseNarrativeExpMultiVariants)[keyof typeof PulseNarrativeExpMultiVariants];

/** What the floating button of the casino quick-games hub may open. */
export const VantroHubFeatures = { CASINO_GAMES: 'casino_games', BLACKJACK: 'blackjack' } as const;
export type VantroHubFeatures = (typeof VantroHubFeatures)[keyof typeof VantroHubFeatures];

export const BetReceiptCasinoModuleVariant = {
  RECENTLY_PLAYED: 'recently_played',
  BETSLIP_CMS: 'betslip_cms',
} as const;
export type BetReceiptCasinoModuleVariant =
  (typeof BetReceiptCasinoModuleVariant)[keyof typeof BetReceiptCasinoModuleVariant];

/** Layouts of the choose-your-reward card. */
export const CYORCardVariant = { CONTROL: 'control', UPDATED: 'updated' } as const;
export type CYORCardVariant = (typeof CYORCardVariant)[keyof typeof CYORCardVariant];

/** Where the plate-appearance markets of a baseball event stand: one pill, or one for each side. */
export const TravokMlbHomeAwayPaPills = { COMBINED: 'combined', HOME_AWAY: 'home_away' } as const;
export type TravokMlbHomeAwayPaPills = (typeof TravokMlbHomeAwayPaPills)[keyof typeof TravokMlbHomeAwayPaPills];

/** Whether the home experiment applies for that reason. */
export function getH20VariantFlag({
  reason,
  h20MultiVariantFlag,
}: {
  reason: H20Variant;
  h20MultiVariantFlag?: MultivariantPayloads['GROVA_H_20_MULTIVARIANT'] | false;
}): boolean {
  if (!h20MultiVariantFlag) return false;
  return reason === H20Variant.PERSONALIZATION
    ? h20MultiVariantFlag.value === H20MultiVariants.PERSONALIZED
    : h20MultiVariantFlag.value !== H20MultiVariants.OG;
}
