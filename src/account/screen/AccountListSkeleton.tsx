import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column, Row, RowDivider, SkeletonAnimatableView } from '#/design-system/sportsbook';

const rows = [1, 2, 3, 4, 5, 6, 7, 8];

/** What stands below the balance, before the customer's rewards are known. */
export const AccountListSkeleton = () => (
  <Column backgroundColor="plain" testID="account-list-skeleton">
    {rows.map((row) => (
      <Column key={row}>
        <SkeletonAnimatableView>
          <Row minHeight={60} alignChildren="center" gap="small" paddingX="screenEdge">
            <Circle size={35} backgroundColor="skeletonContent" />
            <Column gap="siblingSpace">
              <SkeletonBar width={138} />
              <SkeletonBar width={85} height={4} />
            </Column>
          </Row>
        </SkeletonAnimatableView>
        <RowDivider />
      </Column>
    ))}
  </Column>
);
