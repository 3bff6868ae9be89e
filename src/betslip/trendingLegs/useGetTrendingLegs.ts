import { dequal } from 'dequal';
import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { BettingOpportunitiesResult } from '#/services/opportunities/popularCards';
import { useShownIds } from '#/store/content/shownIds';
import { storeOpportunityAttachments } from '#/store/content/storeAttachments';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getBetslipBetLegs, getIsTrendingLegsSectionVisible } from './trendingLegsSelectors';

/** What others add to a same game parlay like this one; asked for anew with each change of its selections. */
export function useGetTrendingLegs() {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const isVisible = useStateSelector(getIsTrendingLegsSectionVisible);
  const legs = useStateSelector(getBetslipBetLegs, dequal);
  const { data, error, isLoading, isPending, makeRequest, cancelRequest } = useAPI<BettingOpportunitiesResult>();

  const ask = () => {
    if (!isVisible || legs.length < 2) return;
    const apiKey = runtimeEnv.getApiKey(ApiKey.QUORVEL);
    void makeRequest(() => methods[HostType.BOAPI].getTrendingLegs(apiKey, legs));
  };
  const askAnew = useEffectEvent(ask);
  const stop = useEffectEvent(() => cancelRequest());
  useEffect(() => askAnew(), [legs, isVisible]);
  useEffect(() => () => stop(), []);

  const store = useEffectEvent(({ attachments }: BettingOpportunitiesResult) => {
    if (attachments) dispatch(storeOpportunityAttachments(attachments));
  });
  useEffect(() => {
    if (data) store(data);
  }, [data]);
  useShownIds(() => Object.keys(data?.attachments?.markets ?? {}));
  return { data, error, isLoading: isLoading || isPending, retry: ask };
}
