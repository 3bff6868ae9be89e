import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { type PlayerPropsDocument, playerPropsNeeds } from '#/services/documents/live/playerProps';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';

const POLL_IN_MS = 240_000;

interface PlayerPropsRequest {
  competitionName: string;
  /** The player's id or that of one of their selections. */
  playerIdentifier: string | number;
  pollingDelay?: number;
}

/** A player's statistics and markets, current while the screen is in front. */
export function useGetPlayerPropsPolling({
  competitionName,
  playerIdentifier,
  pollingDelay = POLL_IN_MS,
}: PlayerPropsRequest) {
  const { methods } = useDependencies();
  const isFromGateway = Boolean(useFeatureFlag(Multivariant.BRINDY_PROXY));
  const host = useFeatureFlag(Flag.ENABLE_QUORVEL_EXPLORE_CERT_OVERRIDE) ? HostType.QVX_API_DEV : HostType.QVX_API;
  const ask = () =>
    isFromGateway
      ? methods[HostType.GATEWAY_BASE_URL].getDataDrivenContent.fetch<PlayerPropsDocument>(
          '/page/player-page',
          undefined,
          { comp: competitionName, playerIdentifier: String(playerIdentifier) },
          playerPropsNeeds,
        )
      : methods[HostType.QVX_API].getPlayerProps.fetch(competitionName, host);
  const { isLoading, isPending, data, error, makeManualRequest } = usePollingAPI(ask, pollingDelay);
  return { isLoading: isLoading || isPending, data, error, retry: makeManualRequest };
}
