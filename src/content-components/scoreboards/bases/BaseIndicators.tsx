import Svg, { Path } from 'react-native-svg';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

/** By number, as seen from home plate. */
const diamonds = [
  { base: 2, path: 'M11 0l5 4l-5 4l-5-4z' },
  { base: 3, path: 'M5 5l5 4l-5 4l-5-4z' },
  { base: 1, path: 'M17 5l5 4l-5 4l-5-4z' },
];

interface BaseIndicatorsProps {
  /** Those with a runner on them: 1, 2 and 3. */
  bases?: readonly number[];
  marginLeft?: Space;
  darkInactive?: boolean;
}

/** The bases of a baseball game above its page and in play-by-play; those with a runner on them are lit. */
export function BaseIndicators({ bases = [], marginLeft, darkInactive = false }: BaseIndicatorsProps) {
  const { backgroundColors } = useStyleTheme();
  const inactive = darkInactive ? 'inactiveBase' : 'scoreBoardBaseIndicatorInactive';
  return (
    <Box width={22} height={13} marginLeft={marginLeft}>
      <Svg width={22} height={13} viewBox="0 0 22 13">
        {diamonds.map(({ base, path }) => (
          <Path
            key={base}
            d={path}
            fill={backgroundColors[bases.includes(base) ? 'scoreBoardBaseIndicatorActive' : inactive]}
          />
        ))}
      </Svg>
    </Box>
  );
}
