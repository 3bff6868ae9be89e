/*
 * Lays out one row at a fixed height: the label takes the free width and can shrink, the scores
 * stand at the right and appear only when the list has entries. The possession icon is 16 wide
 * with a margin of -16, so the label starts at the same place with or without it. The label sits
 * in a Touchable only when there is an onPress; without a player card the press still runs, but
 * nothing dims.
 */
import { Flex, Touchable } from '#/design-system/talvora';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { GeneralPossession } from '#/design-system/talvora/icon/generalIcons';
import { MarketLabel } from './MarketLabel';
import { getRowHeight } from './marketRowMeasures';
import type { RunnerDetails } from './runnerDetails';
import { ScoreList } from '../scoreboards/homeAndLive/ScoreList';

/**
 * RunnerColumn spreads a runner in here and then replaces its marketLabelProps to add the font
 * size.
 */
interface MarketDetailsProps extends RunnerDetails {
  /** The same for all rows of a market. */
  currentScoreWidth?: number;
}

/** One row beside the odds buttons: who it is, who has the ball, and how it stands. */
export function MarketDetails({
  marketLabelProps,
  hasPossession = false,
  scoreList,
  currentScoreWidth,
  showCurrentScore,
  isCompact = false,
  isPlayerCardEnabled = false,
  onPress,
}: MarketDetailsProps) {
  // Row, possession box and the touch slop of compact rows all use this one height, so they change
  // together.
  const height = getRowHeight(isCompact);
  return (
    <Flex width="100%" height={height} bg="backgroundSurface" testID="marketDetails-container">
      <Flex flex={1} minWidth={0} align="center">
        {hasPossession && (
          <Flex width={16} height={height} ml={-16} flexShrink={0} align="center" justify="center">
            <GeneralPossession testID="possession-icon" />
          </Flex>
        )}
        {onPress ? (
          <Touchable
            accessibilityRole="button"
            onPress={onPress}
            activeOpacity={isPlayerCardEnabled ? 0.2 : 1}
            flexShrink={1}
            hitSlop={isCompact ? touchSlop(height) : undefined}
          >
            <MarketLabel {...marketLabelProps} />
          </Touchable>
        ) : (
          <MarketLabel {...marketLabelProps} />
        )}
      </Flex>
      {scoreList?.length ? (
        <Flex mr="space2" align="center" justify="flex-end" testID="score-container">
          <ScoreList scoreList={scoreList} currentScoreWidth={currentScoreWidth} showCurrentScore={showCurrentScore} />
        </Flex>
      ) : null}
    </Flex>
  );
}
