import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Box, Flex, LabelText } from '#/design-system/talvora';
import { Icon } from '../../theme/Icon';
import { useExtendedTheme } from '../../theme/useExtendedTheme';
import { type Bases, BasesDiamond, HalfInningArrow } from './BasesDiamond';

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
