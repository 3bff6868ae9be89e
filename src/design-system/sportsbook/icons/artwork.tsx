/*
 * Draws backgrounds, loading placeholders and ornaments, most of them through small factories that
 * fix a field and return a `picture`. At render the draw function gets the theme, the caller's
 * `fill` and a variant; the parameter default supplies a colour when `fill` is undefined. Defaults
 * from the theme change with it, while those from the core palette stay the same. Draw functions
 * that don't read `fill`, as in `stadium` and `Scoreboard`, can't be recoloured by a caller.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { glyph, picture } from './iconDrawing';

/**
 * The left half of a shield: from (120, 0) out to x = 0, down to (120, 252), then closed by a
 * straight edge along x = 120. It fills a field of 120 by 252 exactly, so both entries that use it
 * must keep that field.
 */
const shieldEdge = 'M120 0L0 40v84c0 62 48 102 120 128z';

/** Blocks shaped like a list of markets, while one loads. */
const skeleton = (width: number, height: number, rows: number, block: readonly [x: number, width: number][]) =>
  picture([width, height], ({ backgroundColors }, fill = backgroundColors.skeletonContent) =>
    Array.from({ length: rows }, (_, row) =>
      block.map(([x, blockWidth], index) => (
        <Rect
          key={`${row}-${index}`}
          x={x}
          y={((row + (index % 2) * 0.5) * height) / rows}
          width={blockWidth}
          height={(height / rows) * 0.32}
          rx={4}
          fill={fill}
        />
      )),
    ),
  );

/**
 * Three blocks to a row, placed from one running index. With 260 by 388 and 6 rows, index 7 is
 * column 1 of row 2: x = 86.7, y = 129.3, and the block is 82.7 by 58.7. The gaps of 4 and 6 are
 * taken off the right and the foot of each block, so the last ones stop short of the field's edge.
 */
const oddsSkeleton = (width: number, height: number, rows: number) =>
  picture([width, height], ({ backgroundColors }, fill = backgroundColors.skeletonContent) =>
    Array.from({ length: rows * 3 }, (_, index) => (
      <Rect
        key={index}
        x={(index % 3) * (width / 3)}
        y={(Math.floor(index / 3) * height) / rows}
        width={width / 3 - 4}
        height={height / rows - 6}
        rx={4}
        fill={fill}
      />
    )),
  );

/** Its beats are over where the slogan begins. */
const pulseLine = 'M0 60h30l14-34l22 74l20-96l20 80l12-24h142';
/**
 * The line is 260 long and lies between y = 4 and y = 100, so the scale maps a space of 260 by 110
 * onto the field. For a height of 80 the vertical factor is 0.73 and the lowest point falls at
 * 72.7. The stroke is scaled with the line, so its thickness changes too.
 */
const pulse = (color: string, field: readonly [number, number]) =>
  picture(field, (_theme, fill = color) => (
    <G transform={`scale(${field[0] / 260} ${field[1] / 110})`}>
      <Path d={pulseLine} stroke={fill} strokeWidth={3} strokeLinejoin="round" opacity={0.5} />
    </G>
  ));

/**
 * Rings around a point below the field, of which only the upper parts show. At 390 by 180 the
 * centre is at y = 216 and the radii are 245.7, 177.5 and 109.2. The radius follows the width and
 * the centre the height, so at 1200 wide the tops of the rings lie above the field. The circles
 * set no fill and inherit `none` from the `Svg`.
 */
const stadium = (width: number, height: number) =>
  picture([width, height], () => (
    <>
      <Rect width={width} height={height} fill={core.coreBlueD3} />
      {[0.9, 0.65, 0.4].map((part) => (
        <Circle
          key={part}
          cx={width / 2}
          cy={height * 1.2}
          r={width * part * 0.7}
          stroke={core.coreBlueD1}
          strokeWidth={2}
        />
      ))}
    </>
  ));

/** Backgrounds and ornaments. Those that fill a space are stretched by their caller. */
export const artwork = {
  HomeSkeletonLeft: skeleton(220, 388, 6, [
    [0, 170],
    [0, 110],
  ]),
  HomeSkeletonRight: oddsSkeleton(260, 388, 6),
  HomeSkeletonMobileLeft: skeleton(120, 308, 4, [
    [0, 110],
    [0, 70],
  ]),
  HomeSkeletonMobileRight: oddsSkeleton(190, 308, 5),
  myBetsFooterLogo: glyph({ field: [120, 252], areas: shieldEdge }),
  partOfShieldNative: picture([120, 252], (_theme, fill = core.coreBlueD1) => (
    <Path d={shieldEdge} fill={fill} opacity={0.5} />
  )),
  parlayHubHeaderNative: stadium(390, 180),
  parlayHubHeaderWeb: stadium(1200, 180),
  pulseVectorLight: pulse(core.coreGreenL2, [260, 136]),
  pulseVectorDark: pulse(core.coreGreen, [260, 136]),
  pulseHorizontalVectorLight: pulse(core.coreGreenL2, [260, 80]),
  pulseHorizontalVectorDark: pulse(core.coreGreen, [260, 80]),
  qvProScrollArrow: picture([28, 12], (_theme, fill = core.coreYellowL2) => (
    <Path d="M1 6h24M20 1l5 5l-5 5" stroke={fill} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
  )),
  rewardHeaderCorner: picture([48, 48], ({ backgroundColors }, fill = backgroundColors.generosityLight, variant) => (
    <Path d={variant === 'ROTATE' ? 'M0 0h48L0 48z' : 'M0 0h48v48z'} fill={fill} />
  )),
  Scoreboard: picture([343, 120], ({ backgroundColors }) => (
    <>
      <Rect width={343} height={120} fill={backgroundColors.scoreboardBackground} />
      <Path d="M171.5 0v120M0 60h343" stroke={core.coreWhiteTint010} strokeWidth={1.5} />
      <Circle cx={171.5} cy={60} r={34} stroke={core.coreWhiteTint010} strokeWidth={1.5} />
    </>
  )),
  vipCurveGraphic: picture([343, 48], (_theme, fill = core.coreYellowL2) => (
    <Path d="M0 4C110 52 233 52 343 4" stroke={fill} strokeWidth={1.5} opacity={0.7} />
  )),
  VelmoraStandaloneLogo: picture([64, 64], ({ textColors }, fill = textColors.copy) => (
    <Path d="M8 12h12l12 32l12-32h12L38 56H26z" fill={fill} />
  )),
  winnerBannerHeader: picture([132, 44], () => (
    <Path
      d="M20 8l4 8l9 1l-6.5 6l1.5 9l-8-4.5l-8 4.5l1.5-9L7 17l9-1zM66 4l5 10l11 1.5l-8 8l2 11l-10-5.5l-10 5.5l2-11l-8-8L61 14zM112 8l4 8l9 1l-6.5 6l1.5 9l-8-4.5l-8 4.5l1.5-9L99 17l9-1z"
      fill={core.coreYellow}
    />
  )),
  winnerBannerHeaderReward: picture([132, 44], ({ backgroundColors }) => (
    <>
      <Path
        d="M20 8l4 8l9 1l-6.5 6l1.5 9l-8-4.5l-8 4.5l1.5-9L7 17l9-1zM54 8l4 8l9 1l-6.5 6l1.5 9l-8-4.5l-8 4.5l1.5-9L41 17l9-1z"
        fill={core.coreYellow}
      />
      <Circle cx={94} cy={20} r={19} fill={backgroundColors.rewardsIconBackground} />
    </>
  )),
};
