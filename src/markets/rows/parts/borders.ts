import { DisplaySize, displaySize } from '#/design-system/sportsbook/display/displaySize';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { DisplayFullScreenWebMarketBottomBorder } from '../../model/layout/displayOptions';

type BottomBorder = Pick<BoxStyleProps, 'borderBottomColor' | 'borderBottomWidth'>;

const line: BottomBorder = { borderBottomColor: 'internal', borderBottomWidth: 1 };
const noLine: BottomBorder = { borderBottomWidth: 0 };
const isSmall = () => displaySize() === DisplaySize.SMALL;

/** Small displays always part rows by a line. */
export const possibleBottomBorder = (isShown = false): BottomBorder => (isShown || isSmall() ? line : noLine);

export function showMarketBottomBorder(displayBottomBorder: DisplayFullScreenWebMarketBottomBorder): BottomBorder {
  const { Show, HideFullScreen } = DisplayFullScreenWebMarketBottomBorder;
  return displayBottomBorder === Show || (displayBottomBorder === HideFullScreen && isSmall()) ? line : noLine;
}
