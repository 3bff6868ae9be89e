/*
 * Draws four placeholder cards, each with a title bar and two lines of text, inside a view that
 * animates skeletons. They borrow the border, background and width of real cards and start below
 * the same space as the list, so the page keeps its shape.
 */
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useCardWidth } from '../cards/cardWidth';
import { useTheme } from '../theme/useTheme';
import { ListSpace } from './InboxFeed';

/** The places of cards that are on their way. */
export function Loading() {
  // Follows the display's width as the real cards do, so narrow phones get narrower placeholders
  // too.
  const width = useCardWidth();
  const { cards } = useTheme();
  return (
    <SkeletonAnimatableView>
      <ListSpace />
      <Column alignChildren="center" gap="siblingSpace" testID="inboxSkeleton">
        {[0, 1, 2, 3].map((card) => (
          <Column
            key={card}
            width={width}
            padding="base"
            gap="siblingSpace"
            borderWidth={1}
            borderColor={cards.border}
            borderRadius={4}
            backgroundColor={cards.background}
          >
            <SkeletonBar width="60%" height={18} />
            <SkeletonBar width="100%" height={14} />
            <SkeletonBar width="80%" height={14} />
          </Column>
        ))}
      </Column>
    </SkeletonAnimatableView>
  );
}
