/*
 * Asks for trending legs whenever the betslip's legs or the section's visibility change, and hands
 * back the answer with its state. Records attached to an answer are put into the store, where the
 * cards look up their names. The request is cancelled when the component goes away.
 */
import { dequal } from 'dequal';
import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { BettingOpportunitiesResult } from '#/services/opportunities/popularCards';
import { opportunityRecords } from '#/store/content/broughtRecords';
import { useBringRecords } from '#/store/content/useBringRecords';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetslipBetLegs, getIsTrendingLegsSectionVisible } from './trendingLegsSelectors';

/** What others add to a same game parlay like this one; asked for anew with each change of its selections. */
export function useGetTrendingLegs() {
  const { methods, runtimeEnv } = useDependencies();
  const bringRecords = useBringRecords();
  const isVisible = useStateSelector(getIsTrendingLegsSectionVisible);
  // Compared by content: the selector builds a new array whenever markets change, and without
  // dequal each of those would send another request.
  const legs = useStateSelector(getBetslipBetLegs, dequal);
  const { data, error, isLoading, isPending, makeRequest, cancelRequest } = useAPI<BettingOpportunitiesResult>();

  const ask = () => {
    // Legs whose game isn't known are missing from the list, so it can be shorter than the count
    // that made the section visible.
    if (!isVisible || legs.length < 2) return;
    const apiKey = runtimeEnv.getApiKey(ApiKey.QUORVEL);
    void makeRequest(() => methods[HostType.BOAPI].getTrendingLegs(apiKey, legs));
  };
  // Effect events see the latest values without being dependencies, so only the legs and the
  // visibility decide when to ask.
  const askAnew = useEffectEvent(ask);
  const stop = useEffectEvent(() => cancelRequest());
  useEffect(() => askAnew(), [legs, isVisible]);
  // The empty list makes this run on unmount only, not between two requests.
  useEffect(() => () => stop(), []);

  const store = useEffectEvent(({ attachments }: BettingOpportunitiesResult) => {
    if (attachments) bringRecords(opportunityRecords(attachments));
  });
  useEffect(() => {
    if (data) store(data);
  }, [data]);
  // retry is the plain function, as effect events may only be called from effects.
  return { data, error, isLoading: isLoading || isPending, retry: ask };
}
