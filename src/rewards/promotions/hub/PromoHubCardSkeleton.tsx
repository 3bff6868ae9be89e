import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { type CardSize, PromoHubCardFrame } from './PromoHubCard';

/** The place of an offer that is on its way. */
export const PromoHubCardSkeleton = ({ size }: { size?: CardSize }) => (
  <SkeletonAnimatableView>
    <PromoHubCardFrame size={size}>
      <Box width="100%" style={{ aspectRatio: 2 }} backgroundColor="skeletonContent" />
      <Column grow gap="siblingSpace" padding="small">
        <SkeletonBar width="70%" height={20} />
        <SkeletonBar width="100%" height={16} />
        <SkeletonBar width="85%" height={16} />
      </Column>
      <Row gap="siblingSpace" padding="small" paddingTop={0}>
        <SkeletonBar fill height={44} />
        {size ? <SkeletonBar width={44} height={44} /> : <SkeletonBar fill height={44} />}
      </Row>
    </PromoHubCardFrame>
  </SkeletonAnimatableView>
);
