import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';

/** What others search for now. */
export function useSearchTrending(): readonly string[] {
  const { getTrendingItems } = useDependencies().methods[HostType.SEARCH_SERVICE];
  const isOn = useFeatureFlag(Flag.SOLVA_ENABLE_TRENDING_TERMS_MVP);
  const [trendingTerms, setTrendingTerms] = useState<readonly string[]>([]);
  useRequestFor(isOn ? 'trending' : undefined, {
    start: () => getTrendingItems.fetch(),
    onSuccess: (answer) => setTrendingTerms(answer.trendingTerms),
  });
  return trendingTerms;
}
