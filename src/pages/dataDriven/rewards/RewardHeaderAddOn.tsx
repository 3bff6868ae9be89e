import { Column } from '#/design-system/sportsbook/layout/Column';
import { RewardHeader } from '#/rewards/sheet/RewardHeader';
import type { ListPlace } from '../components/componentEntry';
import type { RestrictionContext } from '../screenState/screenStateTypes';
import { useRewardAnnotationsOfPage } from './useRewardsSheetController';

interface RewardHeaderProps extends Pick<ListPlace, 'dataDrivenUiKey'> {
  /** Of the tab that it stands in. */
  restrictionContext?: RestrictionContext;
}

/** Above a section of a page: the rewards that are for its whole sport or competition. Markets name their own. */
export function RewardHeaderAddOn({ restrictionContext, dataDrivenUiKey }: RewardHeaderProps) {
  const { getRewardAnnotationCopyFromRestrictions } = useRewardAnnotationsOfPage(dataDrivenUiKey);
  const { competitionIds, eventTypeIds } = restrictionContext ?? {};
  const reward = getRewardAnnotationCopyFromRestrictions({ competitionIds, eventTypeIds });
  return reward ? (
    <Column paddingX="screenEdge" marginTop="small">
      <RewardHeader {...reward} />
    </Column>
  ) : null;
}
