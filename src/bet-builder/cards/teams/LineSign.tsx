import { Icon } from '#/design-system/sportsbook/icons/Icon';

const upsideDown = { transform: [{ rotate: '180deg' }] };

/** Above or below a line. */
export const LineSign = ({ isUnder }: { isUnder: boolean }) => (
  <Icon name="arrowAscending" fill="copy" style={isUnder ? upsideDown : undefined} />
);
