import { createSelector } from '@reduxjs/toolkit';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { BetLeg } from '../../model/betslipTypes';
import { getRequestingBets, getSingles } from '../../model/selectors/betslipSelectors';
import { getTeaserBets } from '../../model/selectors/teaserSelectors';
import { VM } from '../../screen/sections/VM';
import { type TeaserError, teaserErrorGenerator } from './teaserError';

export type TeaserItem =
  | { type: typeof VM.BonusFunds | typeof VM.BetSkeleton }
  | { type: typeof VM.SectionSpace; groupId: number }
  | { type: typeof VM.TeaserLeagueHeader; groupId: number; competitionId?: string }
  | { type: typeof VM.ErrorMessage; groupId: number; error: TeaserError }
  | { type: typeof VM.TeaserLeg; groupId: number; leg: BetLeg; isLast: boolean }
  | { type: typeof VM.TeaserLeagueFooter; groupId: number; inError: boolean };

export function keyExtractor(item: TeaserItem): string {
  if (item.type === VM.TeaserLeg) return `${item.type}-${getRunnerId(item.leg)}`;
  return 'groupId' in item ? `${item.type}-${item.groupId}` : item.type;
}

/** The rows of the teasers: for each league its points, its selections and its wager. */
export const listItemGenerator = createSelector(
  getTeaserBets,
  getSingles,
  getRequestingBets,
  (groups, singles, isPricing): TeaserItem[] => {
    const rows = groups.flatMap((group): TeaserItem[] => {
      const { groupId, competitionId, displayLegs } = group;
      const error = teaserErrorGenerator(group, singles, isPricing);
      return [
        { type: VM.SectionSpace, groupId },
        { type: VM.TeaserLeagueHeader, groupId, competitionId },
        ...(error ? [{ type: VM.ErrorMessage, groupId, error }] : []),
        ...displayLegs.map((leg, index) => ({
          type: VM.TeaserLeg,
          groupId,
          leg,
          isLast: index === displayLegs.length - 1,
        })),
        { type: VM.TeaserLeagueFooter, groupId, inError: error !== undefined },
      ];
    });
    return rows.length > 0 ? [{ type: VM.BonusFunds }, ...rows] : [];
  },
);
