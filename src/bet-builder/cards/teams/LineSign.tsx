/*
 * Draws the same ascending arrow for both sides of a line, turned by half a circle for under.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { IMAGE_SIZE } from '../../model/cards/cardSizes';

const upsideDown = { transform: [{ rotate: '180deg' }] };

/** Above or below a line. */
export const LineSign = ({ isUnder }: { isUnder: boolean }) => (
  <Icon name="arrowAscending" size={IMAGE_SIZE} fill="copy" style={isUnder ? upsideDown : undefined} />
);
