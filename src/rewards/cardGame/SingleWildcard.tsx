import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import { CARD_BORDER_RADIUS, CARD_HEIGHT, CARD_WIDTH, getCardOffset } from './cardSizes';
import { type GivenReward, RevealedCardSide } from './RevealedCardSide';
import { useCardMotion } from './useCardMotion';

interface SingleWildcardProps {
  card: WildcardGameState['cards'][number];
  index: number;
  count: number;
  isPicked: boolean;
  isAnyPicked: boolean;
  /** The picked card is in the middle, and its reward is known. */
  canTurn: boolean;
  reward: GivenReward | undefined;
  onPick(): void;
  onCentred(): void;
  onTurned(): void;
}

export function SingleWildcard({ card, index, count, reward, onPick, ...game }: SingleWildcardProps) {
  const { order = index + 1, cardBackUrl, revealedCardCornerPatternUrl } = card;
  const { isPicked, isAnyPicked } = game;
  const { isStill, ...motion } = useCardMotion({ ...game, offset: getCardOffset(index, count) });
  return (
    <Animated.View style={[styles.card, motion.card, { pointerEvents: isAnyPicked ? 'none' : 'auto' }]}>
      {!(isStill && isAnyPicked) && (
        <Animated.View style={[StyleSheet.absoluteFill, motion.back]}>
          <Touchable
            fill
            overflow="hidden"
            borderRadius={CARD_BORDER_RADIUS}
            disabled={isAnyPicked}
            onInteraction={onPick}
            accessibilityRole="button"
            accessibilityLabel={QVLocalisedString('generosity.games.wildcard.singleWildcard.accessibilityLabel', {
              position: String(order),
            })}
          >
            <Image src={cardBackUrl} style={StyleSheet.absoluteFill} aria-hidden />
          </Touchable>
        </Animated.View>
      )}
      {isPicked && reward && (
        <Animated.View style={[StyleSheet.absoluteFill, motion.front]}>
          <RevealedCardSide reward={reward} cornerPatternUrl={revealedCardCornerPatternUrl} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    marginLeft: -CARD_WIDTH / 2,
    marginTop: -CARD_HEIGHT / 2,
    borderRadius: CARD_BORDER_RADIUS,
  },
});
