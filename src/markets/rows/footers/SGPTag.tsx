import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

/** Same game parlays are offered. */
export function SGPTag({ marginRight = 0 }: { marginRight?: Space }) {
  const title = QVLocalisedString('event.status.sgpTagTitle');
  return (
    <Box marginRight={marginRight} marginBottom="smallest">
      <Icon name="sgpTag" width={34} height={17} title={title} accessibilityLabel={title} />
    </Box>
  );
}
