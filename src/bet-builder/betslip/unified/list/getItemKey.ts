import { type BetslipKitItem, BetslipItemType } from '../betslipRecords';

/** The same while the item holds the same legs. */
export function getItemKey(item: BetslipKitItem): string {
  if (item.type === BetslipItemType.BetslipLeg) return item.id;
  const ids = (item.legs ?? []).map(({ id }) => id).join('-');
  return `${item.type === BetslipItemType.BetslipParlay ? 'parlay' : item.conflictType}-${ids}`;
}
