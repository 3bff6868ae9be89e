/*
 * Composes the pictures for empty pages, dialogs and explanations out of shared pieces and shapes
 * of its own. Later elements cover earlier ones, so the ground comes first and a badge last.
 * Pieces are drawn near their own origin and set in place by a `G`, except the map, which uses the
 * picture's coordinates. In `chooseYourRewardSet` the boxes are 74 high before scaling, and `100 -
 * 74 * size` puts every foot at y = 100; the middle box comes last because it overlaps both
 * neighbours. `avatarEmpty` alone goes straight to `picture`, with palette colours that ignore the
 * theme.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { picture } from './iconDrawing';
import { Badge, cross, Ground, illustration, plus, Slip, stroke, tick, type Tones } from './illustrationPieces';

/** A pin whose point stands at the origin. */
const Pin = ({ tones }: { tones: Tones }) => (
  <>
    <Path d="M0 0C-15-17-22-27-22-38a22 22 0 0 1 44 0C22-27 15-17 0 0z" fill={tones.brand} />
    <Circle cy={-38} r={8} fill={tones.paper} />
  </>
);

/**
 * Drawn directly in a field of 116 by 112, which both map pictures share, with a margin of 8 on
 * the left and right. The outline bends at x = 40 and x = 74, and the fold lines join exactly
 * those corners: from 32 to 88 and from 44 to 100. Moving a corner therefore means moving its
 * fold. The pin or badge has to follow the map in the markup to lie on top; the pin's point at
 * (58, 70) puts its head's top at y = 10.
 */
const FoldedMap = ({ tones }: { tones: Tones }) => (
  <>
    <Path d="M8 44l32-12l34 12l34-12v56l-34 12l-34-12l-32 12z" fill={tones.paper} stroke={tones.line} strokeWidth={2} />
    <Path d="M40 32v56M74 44v56" stroke={tones.line} strokeWidth={2} />
    <Path d="M16 78c10-14 18 2 30-8s20-2 30-10s14-4 24-10" stroke={tones.ground} {...stroke} />
  </>
);

/**
 * Fills a box of about 72 by 44 with its centre at (36, 22), and both users turn it about that
 * point. `emptyStateNfl` names the centre in `rotate(-24 36 22)`. `FieldGoal` applies its
 * transforms from right to left: the centre moves to the origin, the ball shrinks to 0.55, or 39.6
 * wide, then turns, and lands at (70, 34) between the posts at 36 and 104. A change of the ball's
 * size has to be carried into both transforms.
 */
const Football = ({ tones }: { tones: Tones }) => (
  <>
    <Path d="M0 22C12-7 60-7 72 22C60 51 12 51 0 22z" fill={tones.brand} />
    <Path d="M22 22h28M28 16v12M36 16v12M44 16v12" stroke={tones.paper} {...stroke} />
  </>
);

/** Three selections, and the three pairs that they make. */
const selectionTones = ['brand', 'accent', 'line'] as const;
/**
 * The position in this list is the slip and the two numbers are indices into `selectionTones`.
 * Slip 1 holds 0 and 2, so lines run to it from the first and third circles, and it shows their
 * colours in its rows at y = 88 and y = 112. `as const` keeps the numbers literal, so that the
 * lookup of a tone is checked by type. The list is walked twice: the lines are drawn first, so the
 * circles and slips cover their ends.
 */
const pairs = [
  [0, 1],
  [0, 2],
  [1, 2],
] as const;
/**
 * Gives the centre of a column: 42, 114 and 186, which is even about the middle of the 228 wide
 * field. Selections and slips both use it, so slip 1 stands right below selection 1. A slip is 54
 * wide, hence the shift of 27 to the left, and the gap between neighbours is 18. A line ends at y
 * = 72, 4 units below the top of its slip, so its end is hidden. A fourth column would have its
 * centre at 258, outside the field.
 */
const placeOf = (index: number) => 42 + index * 72;
/**
 * A smaller slip than `Slip`, 54 wide and 74 high. Six steps of 9 lead the foot back from x = 54
 * to x = 0; their number has to be even for the edge to end at 74 again, where `V4` goes up the
 * left side. The notches reach 69, well below the second row's circle, which ends at 51.
 * `teasersIllustration` builds its foot by the same rule: seven repeats of 28 make 196, the
 * distance from x = 212 to x = 16.
 */
const torn = 'M4 0h46a4 4 0 0 1 4 4v70l-9-5l-9 5l-9-5l-9 5l-9-5l-9 5V4a4 4 0 0 1 4-4z';

/** Pictures of empty pages, dialogs and explanations. */
export const illustrations = {
  BetSlipEmptyState: illustration([120, 112], (tones) => (
    <>
      <Ground x={60} y={102} width={100} tones={tones} />
      <G transform="translate(28 12)">
        <Slip tones={tones} />
      </G>
      <Badge x={92} y={26} sign={plus} tones={tones} />
    </>
  )),
  emptyStateCoupons: illustration([140, 112], (tones) => (
    <>
      <Ground x={70} y={102} width={120} tones={tones} />
      <G transform="translate(18 22) rotate(-10 32 42)">
        <Slip tones={tones} />
      </G>
      <G transform="translate(58 12) rotate(6 32 42)">
        <Slip tones={tones} />
      </G>
    </>
  )),
  emptyStateNfl: illustration([140, 112], (tones) => (
    <>
      <Ground x={70} y={98} width={120} tones={tones} />
      <Path d="M14 84C30 30 62 14 96 26" stroke={tones.line} strokeDasharray="2 9" {...stroke} />
      <G transform="translate(42 32) rotate(-24 36 22)">
        <Football tones={tones} />
      </G>
    </>
  )),
  FieldGoal: illustration([140, 112], (tones) => (
    <>
      <Ground x={70} y={100} width={110} tones={tones} />
      <Path d="M36 12v50h68V12M70 62v36" stroke={tones.line} {...stroke} strokeWidth={7} />
      <G transform="translate(70 34) rotate(-24) scale(.55) translate(-36 -22)">
        <Football tones={tones} />
      </G>
    </>
  )),
  Calendar: illustration([140, 112], (tones) => (
    <>
      <Ground x={70} y={102} width={110} tones={tones} />
      <Rect x={32} y={18} width={76} height={78} rx={8} fill={tones.paper} stroke={tones.line} strokeWidth={2} />
      <Path d="M32 38V26a8 8 0 0 1 8-8h60a8 8 0 0 1 8 8v12z" fill={tones.brand} />
      <Path d="M50 12v12M90 12v12" stroke={tones.line} {...stroke} strokeWidth={5} />
      <Path d="M44 52h52M44 67h52M44 82h24" stroke={tones.ground} strokeWidth={9} strokeDasharray="9 5.3" />
      <Circle cx={91} cy={82} r={8} fill={tones.accent} />
    </>
  )),
  Shoe: illustration([140, 112], (tones) => (
    <>
      <Ground x={70} y={96} width={124} tones={tones} />
      <Path d="M20 78V44c8 8 20 8 28-2l10-12l30 26c10 7 26 6 32 14q3 4 3 8z" fill={tones.brand} />
      <Path d="M16 78h108v6a8 8 0 0 1-8 8H24a8 8 0 0 1-8-8z" fill={tones.paper} stroke={tones.line} strokeWidth={2} />
      <Path d="M60 50l9-7M69 58l9-7M78 66l9-7" stroke={tones.paper} {...stroke} strokeWidth={4} />
    </>
  )),
  mobileDeepLinkHolding: illustration([120, 128], (tones) => (
    <>
      <Ground x={60} y={120} width={96} tones={tones} />
      <Rect x={26} y={4} width={68} height={112} rx={10} fill={tones.paper} stroke={tones.line} strokeWidth={3} />
      <G transform="translate(35 20) scale(.78)">
        <Slip tones={tones} />
      </G>
      <Badge x={94} y={94} sign="M-5 0h10M1-4.5L5.5 0L1 4.5" tones={tones} />
    </>
  )),
  noInternetConnectionIllustration: illustration([140, 112], (tones) => (
    <>
      <Ground x={70} y={102} width={110} tones={tones} />
      <Path d="M26 46c26-24 62-24 88 0M42 63c17-15 39-15 56 0" stroke={tones.ground} {...stroke} strokeWidth={9} />
      <Circle cx={70} cy={82} r={8} fill={tones.brand} />
      <Badge x={104} y={80} sign={cross} tones={tones} />
    </>
  )),
  emptyPin: illustration([120, 112], (tones) => (
    <>
      <Ground x={60} y={98} width={96} tones={tones} />
      <Ellipse cx={60} cy={98} rx={20} ry={5} fill={tones.line} />
      <G transform="translate(60 98) scale(1.35)">
        <Pin tones={tones} />
      </G>
    </>
  )),
  mapAndPin: illustration([116, 112], (tones) => (
    <>
      <FoldedMap tones={tones} />
      <G transform="translate(58 70)">
        <Pin tones={tones} />
      </G>
    </>
  )),
  mapAndCross: illustration([116, 112], (tones) => (
    <>
      <FoldedMap tones={tones} />
      <Badge x={58} y={62} sign={cross} tones={tones} />
    </>
  )),
  roundRobinIllustration: illustration([228, 157], (tones) => (
    <>
      <Ground x={114} y={146} width={212} tones={tones} />
      {pairs.map((pair, slip) => (
        <G key={slip}>
          {pair.map((selection) => (
            <Path
              key={selection}
              d={`M${placeOf(selection)} 24L${placeOf(slip)} 72`}
              stroke={tones.line}
              strokeWidth={2}
            />
          ))}
        </G>
      ))}
      {selectionTones.map((tone, index) => (
        <Circle key={tone} cx={placeOf(index)} cy={20} r={14} fill={tones[tone]} stroke={tones.paper} strokeWidth={3} />
      ))}
      {pairs.map((pair, slip) => (
        <G key={slip} transform={`translate(${placeOf(slip) - 27} 68)`}>
          <Path d={torn} fill={tones.paper} stroke={tones.line} strokeWidth={2} />
          {pair.map((selection, row) => (
            <G key={selection} transform={`translate(0 ${20 + row * 24})`}>
              <Circle cx={15} r={7} fill={tones[selectionTones[selection]]} />
              <Rect x={28} y={-3} width={18} height={6} rx={3} fill={tones.ground} />
            </G>
          ))}
        </G>
      ))}
    </>
  )),
  teasersIllustration: illustration([228, 157], (tones) => (
    <>
      <Ground x={114} y={146} width={212} tones={tones} />
      <Path
        d={`M20 24h188a4 4 0 0 1 4 4v114${'l-14-6l-14 6'.repeat(7)}V28a4 4 0 0 1 4-4z`}
        fill={tones.paper}
        stroke={tones.line}
        strokeWidth={2}
      />
      <Path d="M52 98h140" stroke={tones.line} {...stroke} />
      {[83, 114, 176].map((x) => (
        <Path key={x} d={`M${x} 90v16`} stroke={tones.line} {...stroke} />
      ))}
      <Circle cx={52} cy={98} r={14} fill={tones.ground} stroke={tones.paper} strokeWidth={3} />
      <Path d="M56 72C74 42 122 42 140 68M141 53v16h-16" stroke={tones.brand} {...stroke} />
      <Badge x={145} y={98} sign={tick} tones={tones} />
    </>
  )),
  sgpInfo: illustration([96, 96], (tones) => (
    <>
      <G transform="translate(14 4)">
        <Slip tones={tones} />
      </G>
      <Path d="M70 36v30" stroke={tones.brand} {...stroke} />
      {[36, 51, 66].map((y) => (
        <Circle key={y} cx={70} cy={y} r={6} fill={tones.brand} stroke={tones.paper} strokeWidth={2} />
      ))}
    </>
  )),
  straightsInfo: illustration([96, 96], (tones) => (
    <>
      <G transform="translate(14 4)">
        <Slip tones={tones} rows={1} />
      </G>
      <Badge x={72} y={58} sign={tick} tones={tones} />
    </>
  )),
  chooseYourRewardSet: illustration([168, 112], (tones) => (
    <>
      <Ground x={84} y={102} width={150} tones={tones} />
      {[
        { x: 10, size: 0.8, box: tones.ground },
        { x: 114, size: 0.8, box: tones.ground },
        { x: 52, size: 1.15, box: tones.brand },
      ].map(({ x, size, box }) => (
        <G key={x} transform={`translate(${x} ${100 - 74 * size}) scale(${size})`}>
          <Rect x={4} y={30} width={48} height={44} rx={3} fill={box} />
          <Rect y={20} width={56} height={14} rx={3} fill={box} stroke={tones.paper} strokeWidth={2} />
          <Path
            d="M28 20v54M28 20C10 20 8 2 18 2c7 0 10 10 10 18c0-8 3-18 10-18c10 0 8 18-10 18"
            stroke={tones.accent}
            {...stroke}
          />
        </G>
      ))}
    </>
  )),
  hero: illustration([88, 52], (tones) => (
    <>
      <Rect x={8} y={10} width={72} height={32} rx={5} fill={tones.paper} />
      <Rect x={15} y={17} width={30} height={5} rx={2.5} fill={tones.brand} />
      <Rect x={15} y={29} width={22} height={6} rx={3} fill={tones.ground} />
      <Rect x={52} y={17} width={21} height={18} rx={4} fill={tones.accent} />
    </>
  )),
  // On headers, which are dark in both themes.
  avatarEmpty: picture([48, 48], () => (
    <>
      <Circle cx={24} cy={24} r={24} fill={core.coreGreyL2} />
      <Circle cx={24} cy={19} r={8} fill={core.coreWhite} />
      <Path d="M9 42.7a15.5 15.5 0 0 1 30 0A24 24 0 0 1 24 48a24 24 0 0 1-15-5.3z" fill={core.coreWhite} />
    </>
  )),
};
