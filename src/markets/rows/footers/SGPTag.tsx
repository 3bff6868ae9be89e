import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

/** Same game parlays are offered. */
export function SGPTag({ marginLeft = 0, marginRight = 0 }: { marginLeft?: Space; marginRight?: Space }) {
  const title = QVLocalisedString('event.status.sgpTagTitle');
  return (
    <Box marginLeft={marginLeft} marginRight={marginRight} marginBottom="smallest">
      <Icon name="sgpTag" width={34} height={17} title={title} accessibilityLabel={title} />
    </Box>
  );
}
