import { useState } from 'react';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import { GAME_AREA_HEIGHT, getCardsScale } from './cardSizes';
import { GameDetails, WildcardErrorMessage } from './GameDetails';
import { AnimationStatus, getAnimationStatus } from './gameStatus';
import { SingleWildcard } from './SingleWildcard';
import type { useWildcardGame } from './useWildcardGame';

interface WildcardContentProps extends Pick<
  ReturnType<typeof useWildcardGame>,
  'pickedCardId' | 'pickProblem' | 'pickCard'
> {
  game: WildcardGameState;
  onClose(): void;
}

/** The cards, and below them what the customer can do. */
export function WildcardContent({ game, pickedCardId, pickProblem, pickCard, onClose }: WildcardContentProps) {
  const { width } = useDisplayDimensions();
  const [isCentred, setIsCentred] = useState(false);
  const [isTurned, setIsTurned] = useState(false);
  const [reward] = game.rewardsGiven ?? [];
  // Played before: which card it was, nobody needs to know.
  const shownCardId = pickedCardId ?? (reward && game.cards[0]?.id);
  const status = getAnimationStatus({
    isCentred,
    isTurned,
    hasReward: reward !== undefined,
    hasFailed: pickProblem !== undefined,
  });
  if (status === AnimationStatus.DataFetchError)
    return <WildcardErrorMessage problem={pickProblem} onClose={onClose} />;
  return (
    <>
      <Box
        height={GAME_AREA_HEIGHT}
        width="100%"
        style={{ transform: [{ scale: getCardsScale(game.cards.length, width) }] }}
      >
        {game.cards.map((card, index) => (
          <SingleWildcard
            key={card.id}
            card={card}
            index={index}
            count={game.cards.length}
            isPicked={card.id === shownCardId}
            isAnyPicked={shownCardId !== undefined}
            canTurn={isCentred && reward !== undefined}
            reward={reward}
            onPick={() => void pickCard(card.id)}
            onCentred={() => setIsCentred(true)}
            onTurned={() => setIsTurned(true)}
          />
        ))}
      </Box>
      <GameDetails status={status} reward={reward} onClose={onClose} />
    </>
  );
}
