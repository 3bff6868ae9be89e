/*
 * Draws the stream sign in a box that takes nothing but margins, so a caller can place it among
 * its neighbours but not change its look.
 */
import { Icon } from '../../sportsbook/icons/Icon';
import { Box } from '../../sportsbook/layout/Box';
import type { Space } from '../../sportsbook/styles/styleProps';

interface StreamTagProps {
  marginLeft?: Space;
  marginRight?: Space;
  marginTop?: Space;
  marginBottom?: Space;
}

/** Marks an event whose live video can be watched. */
export function StreamTag(margins: StreamTagProps) {
  return (
    <Box {...margins}>
      <Icon name="streamTag" size={17} fill="link" title={QVLocalisedString('event.status.streamTagTitle')} />
    </Box>
  );
}
