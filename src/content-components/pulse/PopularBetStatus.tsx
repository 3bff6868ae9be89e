import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';

export const ResultIconSize = { SMALL: 7, LARGE: 15 } as const;
export type ResultIconSize = (typeof ResultIconSize)[keyof typeof ResultIconSize];

interface PopularBetStatusProps {
  isFirstLeg: boolean;
  isLastLeg: boolean;
  iconSize?: ResultIconSize;
  /** "editable" marks a leg that can be swapped; any other name but "default" leaves the lines alone. */
  iconType?: string;
}

/** Beside the legs of a bet: what joins each one to the next. */
export function PopularBetStatus({
  isFirstLeg,
  isLastLeg,
  iconSize = ResultIconSize.LARGE,
  iconType = 'default',
}: PopularBetStatusProps) {
  const line = (isDrawn: boolean) => (
    <Box fill width={1} borderLeftWidth={isDrawn ? 1 : 0} borderLeftColor="internal" />
  );
  return (
    <Column alignSelf="stretch" alignChildren="center" width={iconSize}>
      {line(!isFirstLeg)}
      {iconType === 'default' && (
        <Box width={iconSize} height={iconSize} borderRadius={iconSize} borderWidth={1} borderColor="internal" />
      )}
      {iconType === 'editable' && <Icon name="replace" size={iconSize} fill="link" />}
      {line(!isLastLeg)}
    </Column>
  );
}
