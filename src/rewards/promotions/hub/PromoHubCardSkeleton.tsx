/*
 * Draws the outline of an offer card out of bars, inside the same frame and button row that
 * PromoHubCard exports, so both share their layout. Whether a size is passed decides the number
 * and widths of the text bars and the shape of the second button bar: a square of 44 with a size,
 * a filling bar without.
 */
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { type CardSize, PromoHubCardButtonRow, PromoHubCardFrame } from './PromoHubCard';

// The widths of its lines; narrow cards in a row break their texts more often.
const heading = ['70%'] as const;
const text = ['100%', '85%'] as const;
/**
 * With a size the heading takes two bars, the second 200 wide; without one it is a single bar of
 * 70%. Percentages follow the card's width, plain numbers do not.
 */
const headingInRow = ['100%', 200] as const;
const textInRow = ['100%', '100%', '100%', 228] as const;

/** The place of an offer that is on its way. */
export const PromoHubCardSkeleton = ({ size }: { size?: CardSize }) => (
  <SkeletonAnimatableView>
    <PromoHubCardFrame size={size}>
      <Box width="100%" style={{ aspectRatio: 2 }} backgroundColor="skeletonContent" />
      <Column grow gap="siblingSpace" padding="small">
        {(size ? headingInRow : heading).map((width, line) => (
          <SkeletonBar key={line} width={width} height={20} />
        ))}
        {(size ? textInRow : text).map((width, line) => (
          <SkeletonBar key={line} width={width} height={16} />
        ))}
      </Column>
      <PromoHubCardButtonRow size={size}>
        <SkeletonBar fill height={44} />
        {size ? <SkeletonBar width={44} height={44} /> : <SkeletonBar fill height={44} />}
      </PromoHubCardButtonRow>
    </PromoHubCardFrame>
  </SkeletonAnimatableView>
);
