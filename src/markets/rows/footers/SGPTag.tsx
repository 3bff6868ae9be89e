import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

interface SGPTagProps {
  marginRight?: Space;
  /** It stands for a bet; otherwise for selections that can be part of one. */
  isBet?: boolean;
}

/** The mark of same game parlays. */
export function SGPTag({ marginRight = 0, isBet = false }: SGPTagProps) {
  const title = QVLocalisedString(`event.status.${isBet ? 'sgpBetTagTitle' : 'sgpTagTitle'}`);
  return (
    <Box marginRight={marginRight} marginBottom="smallest">
      <Icon name="sgpTag" width={34} height={17} title={title} accessibilityLabel={title} />
    </Box>
  );
}
