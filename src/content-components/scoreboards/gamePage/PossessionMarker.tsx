import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { isWeb } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { rotateContent } from './rotateContent';

const MARKER_WIDTH = 12;
const MARKER_HEIGHT = 15;
const glowWidth = 60;
const glowHeight = 58;

/** Around the edge of the board, of which the phone's edge cuts one half. On the web the marker stands further in. */
function RedZoneGlow({ isLeft }: { isLeft: boolean }) {
  const { backgroundColors, spacing } = useStyleTheme();
  const { possessionIndicatorGradient } = backgroundColors;
  // Each drawing on a page finds its colours by name.
  const name = isLeft ? 'leftGlow' : 'rightGlow';
  const outside = (isWeb ? MARKER_WIDTH / 2 : -spacing.screenEdge) - glowWidth / 2;
  return (
    <Box
      absolute
      width={glowWidth}
      height={glowHeight}
      top={-(glowHeight - MARKER_HEIGHT) / 2}
      {...(isLeft ? { left: outside } : { right: outside })}
      interactionEnabled={false}
    >
      <Svg width={glowWidth} height={glowHeight}>
        <Defs>
          <RadialGradient id={name} cx="50%" cy="50%" rx="50%" ry="50%">
            <Stop offset="0" stopColor={possessionIndicatorGradient} stopOpacity={0.6} />
            <Stop offset="1" stopColor={possessionIndicatorGradient} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width={glowWidth} height={glowHeight} fill={`url(#${name})`} />
      </Svg>
    </Box>
  );
}

interface PossessionMarkerProps {
  isLeft: boolean;
  hasPossession?: boolean;
  isRedZone?: boolean;
}

/** Beside the team that has the ball. Without it the place stays, so that the board doesn't move. */
export const PossessionMarker = ({ isLeft, hasPossession, isRedZone = false }: PossessionMarkerProps) => (
  <Column width={MARKER_WIDTH} height={MARKER_HEIGHT} contentPosition="center" alignChildren={isLeft ? 'start' : 'end'}>
    {hasPossession && (
      <>
        {isRedZone && <RedZoneGlow isLeft={isLeft} />}
        <Box style={isLeft ? undefined : rotateContent}>
          <Icon
            name="possession"
            width={MARKER_WIDTH}
            height={MARKER_HEIGHT}
            fill={isRedZone ? 'redZoneIndicator' : 'contentOnDark'}
            title={QVLocalisedString(isRedZone ? 'event.status.redZoneTagTitle' : 'event.status.possessionTitle')}
          />
        </Box>
      </>
    )}
  </Column>
);
