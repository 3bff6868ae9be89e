import Svg, { Path } from 'react-native-svg';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Box, Flex, LabelText } from '#/design-system/talvora';
import { Icon } from '../../theme/Icon';
import { useExtendedTheme } from '../../theme/useExtendedTheme';

type Bases = readonly [first: boolean, second: boolean, third: boolean];

interface BasesDiamondProps {
  bases: Bases;
  fill: string;
  emptyFill: string;
}

/** First base on the right, second on top, third on the left. */
const BASES = ['M17 5l4 4l-4 4l-4-4z', 'M11 0l4 4l-4 4l-4-4z', 'M5 5l4 4l-4 4l-4-4z'];

/** The bases of a baseball game on home, live and sport pages. */
const BasesDiamond = ({ bases, fill, emptyFill }: BasesDiamondProps) => (
  <Svg width={22} height={14} viewBox="0 0 22 14">
    {BASES.map((shape, base) => (
      <Path key={shape} d={shape} fill={bases[base] ? fill : emptyFill} />
    ))}
  </Svg>
);

/** Up while the visitors bat, down in the second half of the inning. */
const HalfInningArrow = ({ half, fill }: { half: string; fill: string }) => (
  <Svg width={8} height={6} viewBox="0 0 8 6">
    <Path d={half === 'TOP' ? 'M4 0l4 6H0z' : 'M4 6L0 0h8z'} fill={fill} />
  </Svg>
);

const BALLS_LABEL = 'B';
const STRIKE_LABEL = 'S';
const OUTS_LABEL = 'O';
const MAX_BALLS = 4;
const MAX_STRIKES = 3;
const MAX_OUTS = 3;
const CIRCLE_SIZE = 6;
const CIRCLE_RADIUS = 3;

/** As many circles, the first `count` of them filled. */
export function useCircleRenderer(numberOfCircles: number, count = 0) {
  const { colors } = useExtendedTheme();
  return Array.from({ length: numberOfCircles }, (_, circle) => (
    <Box
      key={`${numberOfCircles}-${count}-${circle}`}
      width={CIRCLE_SIZE}
      height={CIRCLE_SIZE}
      borderRadius={CIRCLE_RADIUS}
      bg={colorRGB(count > circle ? colors.baseballLiveIconsFill : colors.baseballLiveIconsEmptyFill)}
    />
  ));
}

const baseNames = ['first', 'second', 'third'];

export function getBasesAriaLabel(bases: Bases) {
  const occupied = baseNames.filter((_, base) => bases[base]);
  return occupied.length > 0 ? `runners on: ${occupied.join(', ')}` : 'bases empty';
}

interface TallyProps {
  label: string;
  name: string;
  count: number;
  max: number;
}

function Tally({ label, name, count, max }: TallyProps) {
  const circles = useCircleRenderer(max, count);
  return (
    <Flex gap="space05" align="center">
      <LabelText color="contentDefault" accessibilityLabel={`${name}: ${count}`}>
        {label}
      </LabelText>
      {circles}
    </Flex>
  );
}

export interface BaseballLiveProps {
  bases: Bases;
  balls: number;
  strikes: number;
  outs: number;
  /** As the customer reads it: "3rd". */
  inning: string;
  /** "TOP", "MIDDLE" or "BOTTOM"; absent while no inning is on. */
  inningHalf?: string;
}

/** How a baseball game stands, on home, live and sport pages: bases, inning, balls, strikes and outs. */
export function BaseballLive({ bases, balls, outs, inning, strikes, inningHalf }: BaseballLiveProps) {
  const { baseballLiveIconsFill: fill, baseballLiveIconsEmptyFill: emptyFill } = useExtendedTheme().colors;
  return (
    // On the narrowest phones with large texts it may reach into the free end of its line.
    <Flex gap="space2" align="center" flexShrink={0}>
      <Icon
        srcType="component"
        src={<BasesDiamond bases={bases} fill={fill} emptyFill={emptyFill} />}
        ariaLabel={getBasesAriaLabel(bases)}
      />
      <Flex align="center" flexShrink={0}>
        {!!inningHalf && inningHalf !== 'MIDDLE' && (
          <Box ml="space05" pt={3}>
            <Icon
              srcType="component"
              src={<HalfInningArrow half={inningHalf} fill={fill} />}
              ariaLabel={inningHalf.toLowerCase()}
            />
          </Box>
        )}
        <LabelText color="contentDefault" flexShrink={0}>{` ${inning} `}</LabelText>
      </Flex>
      <Tally label={BALLS_LABEL} name="balls" count={balls} max={MAX_BALLS} />
      <Tally label={STRIKE_LABEL} name="strikes" count={strikes} max={MAX_STRIKES} />
      <Tally label={OUTS_LABEL} name="outs" count={outs} max={MAX_OUTS} />
    </Flex>
  );
}
