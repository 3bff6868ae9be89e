import { type ReactNode, useEffect, useEffectEvent } from 'react';
import axios from 'axios';
import { ScrollView } from 'react-native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSessionAuthToken } from '#/config/session/sessionSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { BodyText, Box, Touchable } from '#/design-system/talvora';
import { useAPI } from '#/services/http/hooks';
import { useStateSelector } from '#/store/useStateSelector';
import { GamePicture } from '../GamePicture';
import { DefaultGamePicture } from './DefaultGamePicture';
import { GAME_HEIGHT, GamesBand, GamesHeader } from './GamesBand';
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

interface GameTileProps {
  game: { name: string; gameLink: string };
  isFilling?: boolean;
  onPress: BetslipCasinoGamesProps['handleGamePress'];
  children: ReactNode;
}

const GameTile = ({ game: { name, gameLink }, isFilling, onPress, children }: GameTileProps) => (
  <Touchable
    flex={isFilling ? 1 : undefined}
    height={GAME_HEIGHT}
    borderRadius="borderRadius030"
    overflow="hidden"
    accessibilityRole="button"
    accessibilityLabel={name}
    onPress={() => onPress(gameLink)}
  >
    {children}
  </Touchable>
);

function GameRow({ content, onPress }: { content: GamesContent; onPress: GameTileProps['onPress'] }) {
  if (content.type === 'DEFAULT') {
    return (
      <Box flexDirection="row" px="space4" gap="space2">
        {content.games.map((game) => (
          <GameTile key={game.gameImage} game={game} isFilling onPress={onPress}>
            <DefaultGamePicture image={game.gameImage} name={game.name} />
          </GameTile>
        ))}
      </Box>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, gap: 8 }}
    >
      {content.games.map((game, index) => (
        <GameTile key={index} game={game} onPress={onPress}>
          <GamePicture
            name={game.name}
            backgroundImageUrl={game.backgroundImageUrl}
            logoUrl={game.logoImageUrl}
            width={GAME_HEIGHT}
            height={GAME_HEIGHT}
          />
        </GameTile>
      ))}
    </ScrollView>
  );
}

/** Games of the casino for a customer who waits for a bet. Asks for them once. */
export function BetslipCasinoGames({ closeIconSize = 10, handleGamePress, handleCloseIcon }: BetslipCasinoGamesProps) {
  const { region, runtimeEnv } = useDependencies();
  const sessionToken = useStateSelector(getSessionAuthToken);
  const experiment = useFeatureFlag(Multivariant.SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE);
  const { data: content, makeRequest } = useAPI<GamesContent>();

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

  if (!content) return <LoadingGamesView />;
  return (
    <GamesBand>
      <GamesHeader title={titleOf(content)} closeIconSize={closeIconSize} handleCloseIcon={handleCloseIcon} />
      <GameRow content={content} onPress={handleGamePress} />
    </GamesBand>
  );
}
