import type { BetCellVariant } from './parlayCellVariant';

/** "3 leg parlay": read out with the amounts of a bet on several selections. */
export function getCombinedBetName(variant: BetCellVariant, legCount: number): string {
  const title = { parlay: 'title', sgp_plus: 'sgpMultiTitle' } as const;
  const key = variant === 'parlay' || variant === 'sgp_plus' ? title[variant] : 'sgpTitleWithLegs';
  return `${legCount} ${QVLocalisedString(`betSlipContainer.parlayCell.${key}`)}`;
}
