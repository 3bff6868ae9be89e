import { dequal } from 'dequal';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getSingles } from '#/betslip/model/selectors/betslipSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { splitRunnerId } from '#/markets/model/selectors/runnerDetails';
import { useStateSelector } from '#/store/useStateSelector';
import { findSelectedResult } from './findSelectedResult';
import { useSearchDataLayer } from './useSearchDataLayer';

/** Tells which result the customer bets on: what comes onto the betslip while the results are in front was found here. */
export function useSelectedSearchResult() {
  const { analytics } = useDependencies();
  const isOnSearchPage = useRouterSelector((state) => state?.route.name === RouteNames.SEARCH);
  const { response, selectedTab } = useStateSelector((state) => state.cache.search);
  const log = useSearchDataLayer(analytics, response);
  const selections = useStateSelector((state) => Object.keys(getSingles(state)), dequal);
  const known = useRef(selections);

  const logSelectedSearchResult = useEffectEvent((runnerId: string) => {
    const selected = response && findSelectedResult(response, splitRunnerId(runnerId).marketId);
    if (!selected) return;
    const { position, result } = selected;
    log.searchResultSelectedLogger({
      position: String(position),
      type: result.type,
      resultId: String(result.resultId),
      sport: result.sport.name,
      competition: result.competition.name,
      // The first tab, which has everything, says nothing.
      tabPosition: Number(selectedTab) ? String(Number(selectedTab) + 1) : undefined,
    });
  });
  useEffect(() => {
    const added = selections.filter((key) => !known.current.includes(key));
    known.current = selections;
    if (isOnSearchPage) for (const key of added) logSelectedSearchResult(key);
  }, [selections, isOnSearchPage]);
}
