import { ConnectedIcon } from '#/content-components/legs/ConnectedIcon';
import { CircleIcon } from '#/content-components/legs/LegIcon';
import { Icon } from '#/design-system/sportsbook/icons/Icon';

export const ResultIconSize = { SMALL: 7, LARGE: 15 } as const;

interface PopularBetStatusProps {
  isFirstLeg: boolean;
  isLastLeg: boolean;
  iconSize?: number;
  /** The leg can be swapped. */
  isEditable?: boolean;
}

/** Before each leg of a bet; the marks of legs that follow each other are joined. */
export const PopularBetStatus = ({
  isFirstLeg,
  isLastLeg,
  iconSize = ResultIconSize.LARGE,
  isEditable = false,
}: PopularBetStatusProps) => (
  <ConnectedIcon isFirst={isFirstLeg} isLast={isLastLeg}>
    {isEditable ? <Icon name="replace" size={iconSize} fill="link" /> : <CircleIcon diameter={iconSize} />}
  </ConnectedIcon>
);
