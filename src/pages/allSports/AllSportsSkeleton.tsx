/*
 * Draws grey shapes where the search bar and the rows of sports will be, and tells assistive
 * technology that something is loading. The first box has the height of 44, the radius of 22 and
 * the top distance of the real search link, so the bar seems to stay in place when the content
 * arrives. A change to that link should be made here too.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';

/**
 * One row for each width, so the length of this list sets the number of rows. The widths also
 * serve as React keys and must therefore differ from one another.
 */
const barWidths = [96, 118, 84, 72, 78, 64, 104, 90, 76, 110];

/** In the shape of the menu, while it loads: the search bar, then a row for each sport. */
export const AllSportsSkeleton = () => (
  <Column fill backgroundColor="content" accessibilityLabel="Loading" role="progressbar">
    <SkeletonAnimatableView>
      <Box marginX="screenEdge" marginTop="base" height={44} borderRadius={22} backgroundColor="skeletonContent" />
      <Box height={24} />
      {barWidths.map((width) => (
        <Column key={width}>
          <Row height={48} alignChildren="center" gap="base" paddingX="screenEdge">
            <Circle size={20} backgroundColor="skeletonContent" />
            <SkeletonBar width={width} height={14} />
          </Row>
          <RowDivider />
        </Column>
      ))}
    </SkeletonAnimatableView>
  </Column>
);
