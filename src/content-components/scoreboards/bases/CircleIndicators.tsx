import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BackgroundColor, Space } from '#/design-system/sportsbook/styles/styleProps';

interface CircleIndicatorsProps {
  filledQuantity?: number;
  /** Four for balls, three for strikes and outs. */
  slots: number;
  narrow?: boolean;
  darkInactive?: boolean;
  color?: BackgroundColor;
  marginLeft?: Space;
  marginBottom?: Space;
}

/** A count as a row of dots, above the page of a baseball game and in play-by-play. */
export function CircleIndicators({
  filledQuantity = 0,
  slots,
  narrow = false,
  darkInactive = false,
  color = 'scoreBoardOutsIndicatorActive',
  ...margins
}: CircleIndicatorsProps) {
  const inactive = darkInactive ? 'brandLogoDivider' : 'scoreBoardOutsIndicatorInactive';
  const width = slots > 3 ? (narrow ? 30 : 36) : narrow ? 22 : 26;
  return (
    <Row width={width} height={6} contentDistribution="space-between" {...margins}>
      {Array.from({ length: slots === 4 ? 4 : 3 }, (_, dot) => (
        <Box
          key={dot}
          width={6}
          height={6}
          borderRadius={3}
          backgroundColor={filledQuantity > dot ? color : inactive}
        />
      ))}
    </Row>
  );
}
