import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useAPI } from '#/services/http/hooks/useAPI';

/** What others search for now. */
export function useSearchTrending(): readonly string[] {
  const { getTrendingItems } = useDependencies().methods[HostType.SEARCH_SERVICE];
  const isOn = useFeatureFlag(Flag.SOLVA_ENABLE_TRENDING_TERMS_MVP);
  const { data, makeRequest } = useAPI<{ trendingTerms?: string[] }>();
  useEffect(() => {
    if (isOn) void makeRequest(() => getTrendingItems.fetch());
  }, [isOn, makeRequest, getTrendingItems]);
  return data?.trendingTerms ?? [];
}
