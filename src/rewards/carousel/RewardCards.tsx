/*
 * Lists reward cards in a row that snaps from card to card. The width of a card plus the gap is
 * the one measure behind snapping, layout and position, so they stay in step. Scrolling writes the
 * front card's index to the caller's `positionRef`, and a new list reads it back to begin there.
 */
import { type RefObject, useRef } from 'react';
import { FlatList } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { REWARD_CARD_WIDTH } from '../cards/rewardCardSizes';
import { RewardsCard, type RewardsCardProps } from '../cards/RewardsCard';
import { isGenerosityXSellWallet, type RewardOrXSellWallet } from '../model/rewardKinds';

interface RewardCardsProps extends Omit<RewardsCardProps, 'reward'> {
  combinedRewardsAndXSellWallets: readonly RewardOrXSellWallet[];
  /** Which card is in front. It outlives the list, which begins there. */
  positionRef?: RefObject<number>;
}

/**
 * Wallets are told apart by type, so a list can hold one of each type.
 */
const keyOf = (reward: RewardOrXSellWallet) => (isGenerosityXSellWallet(reward) ? reward.type : String(reward.id));

/** Rewards side by side. */
export function RewardCards({ combinedRewardsAndXSellWallets: rewards, positionRef, ...card }: RewardCardsProps) {
  const { spacing } = useStyleTheme();
  const list = useRef<FlatList>(null);
  // With a gap of 12 this would be 292, and the third card would be in front at an offset of 584.
  // The padding at the edges isn't counted.
  const length = REWARD_CARD_WIDTH + spacing.siblingSpace;
  return (
    <FlatList
      ref={list}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      data={rewards}
      keyExtractor={keyOf}
      snapToInterval={length}
      decelerationRate="fast"
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: rewards.length === 1 ? 'center' : 'flex-start',
        paddingHorizontal: spacing.screenEdge,
        gap: spacing.siblingSpace,
      }}
      getItemLayout={(_rewards, index) => ({ length, offset: length * index, index })}
      onContentSizeChange={() => {
        // Waits for the content to have a size, since there is nothing to scroll before that.
        const offset = length * (positionRef?.current ?? 0);
        if (offset > 0) list.current?.scrollToOffset({ offset, animated: false });
      }}
      onScroll={({ nativeEvent }) => {
        // Rounds to the nearest card: at 292 a card, an offset of 500 is 1.7 and counts as 2.
        // Writing to a ref causes no render.
        if (positionRef) positionRef.current = Math.round(nativeEvent.contentOffset.x / length);
      }}
      scrollEventThrottle={100}
      renderItem={({ item }) => <RewardsCard {...card} reward={item} />}
    />
  );
}
