import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { type CardSize, PromoHubCardFrame } from './PromoHubCard';

const Bar = (props: Pick<BoxStyleProps, 'width' | 'height' | 'fill'>) => (
  <Box borderRadius={2} backgroundColor="skeletonContent" {...props} />
);

/** The place of an offer that is on its way. */
export const PromoHubCardSkeleton = ({ size }: { size?: CardSize }) => (
  <SkeletonAnimatableView>
    <PromoHubCardFrame size={size}>
      <Box width="100%" style={{ aspectRatio: 2 }} backgroundColor="skeletonContent" />
      <Column grow gap="siblingSpace" padding="small">
        <Bar width="70%" height={20} />
        <Bar width="100%" height={16} />
        <Bar width="85%" height={16} />
      </Column>
      <Row gap="siblingSpace" padding="small" paddingTop={0}>
        <Bar fill height={44} />
        {size ? <Bar width={44} height={44} /> : <Bar fill height={44} />}
      </Row>
    </PromoHubCardFrame>
  </SkeletonAnimatableView>
);
