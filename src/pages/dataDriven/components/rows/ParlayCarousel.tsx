/*
 * Offers popular parlays in two places of a page, and two flags decide which one draws. With the
 * under-tabs flag off, the page-wide component shows the new or the folded form; with it on, that
 * one gives null and the other draws, provided the new carousel is on too. So the two never show
 * together.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { FoldedParlays } from '#/parlays/popular/FoldedParlays';
import { PopularParlays } from '#/parlays/popular/PopularParlays';
import { useDduiScreenContext } from '../../screenState/DduiScreenContext';
import { ParlayBetsLoadingSkeletonComponent } from '../pageSkeletons';

const loading = <ParlayBetsLoadingSkeletonComponent />;

/** Popular parlays of the whole page; not where they stand under its tabs. */
export function ParlayCarouselComponent() {
  const isUnderTabs = useFeatureFlag(Flag.NOKK_H20_NEW_PARLAY_CAROUSEL_UNDER_TABS);
  const isNew = useFeatureFlag(Flag.NOKK_H20_NEW_PARLAY_CAROUSEL);
  if (isUnderTabs) return null;
  return isNew ? <PopularParlays Loading={loading} /> : <FoldedParlays Loading={loading} />;
}

/** Popular parlays of what the selected tab is about. */
export function ParlayCarouselUnderTabsComponent() {
  const isUnderTabs = useFeatureFlag(Flag.NOKK_H20_NEW_PARLAY_CAROUSEL_UNDER_TABS);
  const isNew = useFeatureFlag(Flag.NOKK_H20_NEW_PARLAY_CAROUSEL);
  const { tabBarData } = useDduiScreenContext().state;
  // Without tab data or a matching tab, competitionIds is passed as undefined; otherwise ids such
  // as "3" and "12" become 3 and 12.
  const tab = tabBarData?.tabs.find(({ id }) => id === tabBarData.selectedTabId);
  if (!isUnderTabs || !isNew) return null;
  return <PopularParlays competitionIds={tab?.competitionIds?.map(Number)} Loading={loading} />;
}
