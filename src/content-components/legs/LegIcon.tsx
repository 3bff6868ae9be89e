/*
 * Fits one of three pictures into a square of fixed size, so that texts beside it line up
 * whichever is drawn.
 */
import { Box, Icon as KitIcon } from '#/design-system/talvora';
import { Icon } from '../theme/Icon';
import type { Leg } from './leg';

/**
 * Also the width of the column in which ConnectedIcon and LegList centre their lines; a different
 * width there would put the lines off the icons' middle.
 */
export const LEG_ICON_SIZE = 20;
/**
 * Leaves 2 free on each side within the 20 of the square.
 */
const RING_SIZE = 16;

export const CircleIcon = ({ diameter }: { diameter: number }) => (
  <Box
    width={diameter}
    height={diameter}
    flexShrink={0}
    borderRadius="borderRadiusCircle"
    borderStyle="solid"
    borderWidth="borderWidth010"
    borderColor="borderDefault"
    testID="defaultCircle"
  />
);

/** The team's logo, or the sport's icon, or a ring. */
export function LegIcon({ icon, logoUrl }: Pick<Leg, 'icon' | 'logoUrl'>) {
  // An empty logo address counts as none.
  return (
    <Box
      width={LEG_ICON_SIZE}
      height={LEG_ICON_SIZE}
      flexShrink={0}
      alignItems="center"
      justifyContent="center"
      testID={icon && !logoUrl ? 'sportsIcon' : undefined}
    >
      {logoUrl ? (
        <Icon srcType="url" src={logoUrl} width={LEG_ICON_SIZE} height={LEG_ICON_SIZE} />
      ) : icon ? (
        <KitIcon as={icon} size="sm" color="contentDefault" />
      ) : (
        <CircleIcon diameter={RING_SIZE} />
      )}
    </Box>
  );
}
