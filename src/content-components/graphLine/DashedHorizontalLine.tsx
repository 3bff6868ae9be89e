import Svg, { Line } from 'react-native-svg';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { Box } from '#/design-system/talvora';
import { colorOf } from '#/design-system/talvora/icon/colorOf';
import { useExtendedTheme } from '../theme/useExtendedTheme';

/** Where a line lies in its box; without one, at the top. */
export const LinePosition = { Middle: 'center', Bottom: 'flex-end' } as const;
export type LinePosition = (typeof LinePosition)[keyof typeof LinePosition];

export interface DashedHorizontalLineProps {
  alignToPosition?: LinePosition;
  lineColor?: ColorToken | RawColor;
  /** How thick it is. */
  lineHeight?: number;
  /** As wide as its place without one. */
  lineWidth?: number;
  /** The length of a dash. */
  dashGap?: number;
  /** The length of the blank behind a dash. */
  dashWidth?: number;
}

export function DashedHorizontalLine({
  alignToPosition,
  lineColor = 'coreBlue',
  lineHeight = 4,
  lineWidth,
  dashGap = 4,
  dashWidth = 4,
}: DashedHorizontalLineProps) {
  const theme = useExtendedTheme();
  return (
    <Box width={lineWidth ?? '100%'} justifyContent={alignToPosition} testID="dashedHorizontalLine">
      <Svg width="100%" height={lineHeight}>
        <Line
          x1={0}
          y1={lineHeight / 2}
          x2="100%"
          y2={lineHeight / 2}
          stroke={colorOf(theme, lineColor)}
          strokeWidth={lineHeight}
          strokeDasharray={[dashGap, dashWidth]}
          testID="dashedHorizontalLineDisplay"
        />
      </Svg>
    </Box>
  );
}
