import { useEffect, useEffectEvent } from 'react';
import axios from 'axios';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSessionAuthToken } from '#/config/session/sessionSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { BodyText, Box } from '#/design-system/talvora';
import { useAPI } from '#/services/http/hooks/useAPI';
import { useStateSelector } from '#/store/useStateSelector';
import { GameRow } from './GameRow';
import { GamesBand, GamesHeader } from './GamesBand';
import { type GamesContent, getGamesContentPromise } from './gamesContent';

interface BetslipCasinoGamesProps {
  closeIconSize?: number;
  handleGamePress(gameLink: string): void;
  handleCloseIcon(): void;
}

function titleOf(content: GamesContent) {
  const { recentlyPlayed, betslipGames, topGames } = QVLocalisedString('casinoGames.betslip');
  if (content.type === 'DEFAULT') return topGames;
  return content.type === 'RECENTLY_PLAYED' ? recentlyPlayed : content.zoneTitle || betslipGames;
}

const LoadingGamesView = () => (
  <GamesBand>
    <Box flex={1} alignItems="center" justifyContent="center" gap="space2">
      <ProgressView />
      <BodyText>{QVLocalisedString('casinoGames.betslip.loading')}</BodyText>
    </Box>
  </GamesBand>
);

/** Games of the casino for a customer who waits for a bet. Asks for them once. */
export function BetslipCasinoGames({ closeIconSize = 10, handleGamePress, handleCloseIcon }: BetslipCasinoGamesProps) {
  const { region, runtimeEnv } = useDependencies();
  const sessionToken = useStateSelector(getSessionAuthToken);
  const experiment = useFeatureFlag(Multivariant.SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE);
  const { data: content, isErrored, makeRequest } = useAPI<GamesContent>();

  const load = useEffectEvent(() =>
    makeRequest(() => ({
      promise: getGamesContentPromise({
        place: { region, runtimeEnv },
        sessionToken,
        variant: experiment ? experiment.value : undefined,
      }),
      cancelToken: axios.CancelToken.source(),
    })),
  );
  useEffect(() => void load(), []);

  if (isErrored) return null;
  if (!content) return <LoadingGamesView />;
  return (
    <GamesBand>
      <GamesHeader title={titleOf(content)} closeIconSize={closeIconSize} handleCloseIcon={handleCloseIcon} />
      <GameRow content={content} onPress={handleGamePress} />
    </GamesBand>
  );
}
