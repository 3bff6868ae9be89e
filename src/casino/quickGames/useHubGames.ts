/*
 * Gives the quick games of the customer's variant through a query whose key is made of region,
 * variant and session. A change in any of these asks for a new list.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSessionId } from '#/config/session/sessionSelectors';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import { useStateSelector } from '#/store/useStateSelector';
import { getCasinoVantro, type HubGame } from './getCasinoVantro';

const HOUR_IN_MS = 3_600_000;
const NEXT_TRY_IN_MS = 30_000;

/** The quick games, the same for the floating button and the hub that it opens; asked for once in each session. */
export function useHubGames() {
  const { region, runtimeEnv } = useDependencies();
  const sessionId = useStateSelector(getSessionId);
  const experiment = useFeatureFlag(Multivariant.DRUMO_VANTRO_HUB_FLOATING_BUTTON);
  const variant = experiment ? experiment.casinoVantroVariant : undefined;
  const { data, isErrored } = useQueryAPI<readonly HubGame[]>({
    queryKey: `casino-hub ${region} ${variant} ${sessionId}`,
    // Without an experiment the variant is undefined, and the default 'control' applies.
    request: () => getCasinoVantro({ region, runtimeEnv }, variant),
    staleTime: HOUR_IN_MS,
    // A failed request is repeated every 30 seconds; once it succeeds, the polling stops.
    refetchInterval: ({ state }) => (state.status === 'error' ? NEXT_TRY_IN_MS : false),
    clearOnLogout: true,
  });
  // While the first answer is awaited, `games` is empty but `hasNone` is false, so loading can be
  // told from having nothing.
  return { games: data ?? noGames, hasNone: isErrored || data?.length === 0 };
}
/**
 * One shared array, so the list keeps its identity between drawings without data.
 */
const noGames: readonly HubGame[] = [];
