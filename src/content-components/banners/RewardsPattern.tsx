/*
 * Draws one pale icon per entry of `turns`, laid absolutely over the height of its parent, so it
 * takes no room there.
 */
import { Flex, Icon } from '#/design-system/talvora';
import { GenerosityRewards } from '#/design-system/talvora/icon/generosityIcons';

/**
 * Serve as keys too, so a repeated angle would clash.
 */
const turns = ['-12deg', '8deg', '-6deg'];

/** Fills the end of a dark banner. */
export const RewardsPattern = () => (
  <Flex position="absolute" top={0} bottom={0} right="16%" align="center" gap="space3" aria-hidden>
    {turns.map((rotate) => (
      <Icon
        key={rotate}
        as={GenerosityRewards}
        size="xl"
        color="coreWhiteTint005"
        style={{ transform: [{ rotate }] }}
      />
    ))}
  </Flex>
);
