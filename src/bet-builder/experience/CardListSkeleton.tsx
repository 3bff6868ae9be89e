import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';

/** In the shape of a game's cards, while they load. */
export const CardListSkeleton = () => (
  <Box fill style={{ overflow: 'hidden' }} accessibilityLabel="Loading" role="progressbar">
    {[0, 1, 2, 3].map((card) => (
      <Column key={card} backgroundColor="content" marginY="smaller" padding="screenEdge">
        <SkeletonAnimatableView>
          <Column gap="base" alignChildren="center">
            <SkeletonBar width={160} height={18} />
            <Row gap="siblingSpace" width="100%">
              <Column fill>
                <SkeletonBar width="100%" height={88} />
              </Column>
              <Column fill>
                <SkeletonBar width="100%" height={88} />
              </Column>
            </Row>
          </Column>
        </SkeletonAnimatableView>
      </Column>
    ))}
  </Box>
);
