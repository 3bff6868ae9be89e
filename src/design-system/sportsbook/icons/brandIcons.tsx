/*
 * Draws logos, word signs and tags from two parts: `Mark`, a shield path on a 24 by 24 field, and
 * `Words`, text forced to a given width. The factories combine them at positions worked out for
 * their field, and `picture` turns the result into a component. A caller's `fill` replaces the
 * default colour of the part that takes one. Widths and offsets depend on each other, so a changed
 * field needs its text width and transforms changed too.
 */
import { G, Path, Rect, Text as SvgText } from 'react-native-svg';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { picture } from './iconDrawing';

/**
 * Read only by `Words`. With another face the letters change shape, but the text keeps its width
 * through `textLength`.
 */
const HEADING_FONT = 'Shentox-Bold';
/**
 * Closed and mirrored about x = 12, from 2.5 to 21.5. It runs clockwise, which matters for the
 * letter that is appended to it.
 */
const shield = 'M12 1.5l9.5 3.2v6.8c0 5.7-4 9.2-9.5 11.2C6.5 20.7 2.5 17.2 2.5 11.5V4.7z';
/**
 * The outer outline runs against the shield and the inner circle runs with it, so the ring and
 * tail are cut out and the middle stays filled under the nonzero rule as well as the even-odd one.
 * The leading absolute `M` lets it follow the shield's path directly.
 */
const letterQ =
  'M12 6a5.5 5.5 0 1 0 2.9 10.2l1.6 1.6l1.8-1.8l-1.6-1.6A5.5 5.5 0 0 0 12 6zM12 8.5a3 3 0 1 1 0 6a3 3 0 0 1 0-6z';
/** The maker's mark on a field of 24 by 24: a shield with a Q. */
export const markShape = `${shield}${letterQ}`;

/**
 * What `Words` doesn't take out by name, here `x` and `y`, is spread onto the text element, so a
 * prop added here reaches it unless it is destructured.
 */
interface WordsProps {
  children: string;
  /**
   * The left edge, as no text anchor is set.
   */
  x: number;
  /** The base line. */
  y: number;
  /**
   * Sets the height of the letters; their spread comes from `width`.
   */
  size: number;
  /**
   * In units of the picture's field. `wideLogo` starts at 28 and passes its width less 29, so at
   * 99 the words end at 98, one unit before the edge.
   */
  width: number;
  color: string;
  /** Short words are spaced out in place of stretched. */
  isSpaced?: boolean;
}

/** Words in exactly the width that the mark leaves them, whatever font the device has. */
function Words({ children, size, width, color, isSpaced, ...place }: WordsProps) {
  // `spacing` changes only the gaps and leaves the letters in shape, while `spacingAndGlyphs`
  // stretches or squeezes the letters as well.
  return (
    <SvgText
      {...place}
      fill={color}
      fontFamily={HEADING_FONT}
      fontSize={size}
      fontWeight="700"
      textLength={width}
      lengthAdjust={isSpaced ? 'spacing' : 'spacingAndGlyphs'}
    >
      {children}
    </SvgText>
  );
}

/**
 * Has no size or place of its own, so callers wrap it in a `G`. In `tallLogo` a scale of 2.5 makes
 * it 60 wide, and the shift of 45 centres it in 150.
 */
const Mark = ({ color }: { color: string }) => <Path d={markShape} fill={color} fillRule="evenodd" />;

/** The shield with the product's name beside it. */
const wideLogo = (product: string, width: number) =>
  picture([width, 26], ({ textColors }, fill = textColors.primary) => (
    <>
      <G transform="translate(0 1)">
        <Mark color={fill} />
      </G>
      <Words x={28} y={12} size={12} width={width - 29} color={fill}>
        QUORVEL
      </Words>
      <Words x={28} y={22} size={8.5} width={width - 29} color={fill} isSpaced>
        {product}
      </Words>
    </>
  ));

/** The shield with the product's name below it. */
const tallLogo = (product: string) =>
  picture([150, 112], ({ textColors }, fill = textColors.primary) => (
    <>
      <G transform="translate(45 0) scale(2.5)">
        <Mark color={fill} />
      </G>
      <Words x={10} y={86} size={24} width={130} color={fill}>
        QUORVEL
      </Words>
      <Words x={10} y={108} size={17} width={130} color={fill} isSpaced>
        {product}
      </Words>
    </>
  ));

/** A sign that is itself a word, on a plate of its own. */
const plate = (word: string, width: number, height: number, plateColor: string, wordColor: string = core.coreWhite) =>
  picture([width, height], ({ backgroundColors }, fill) => (
    <>
      <Rect width={width} height={height} rx={2} fill={fill ?? plateColor} />
      <Words
        x={4}
        y={height * 0.74}
        size={height * 0.68}
        width={width - 8}
        // The theme's own colours are light in the dark mode.
        color={fill ? backgroundColors.content : wordColor}
      >
        {word}
      </Words>
    </>
  ));

/** A word in the colour of the text around it. */
const wordMark = (word: string, width: number, height: number) =>
  picture([width, height], ({ textColors }, fill = textColors.copy) => (
    <Words x={0} y={height * 0.82} size={height} width={width} color={fill}>
      {word}
    </Words>
  ));

/**
 * The default of the membership signs. It comes from the core palette, so it doesn't follow the
 * theme.
 */
const membershipGold = core.coreYellowL2;
/**
 * With no background nothing is drawn behind the mark, and what lies below shows through. Mark and
 * word are centred separately in 135: 49.5 + 36 + 49.5 and 32 + 71 + 32.
 */
const membershipMark = (background: string | undefined) =>
  picture([135, 88], (_theme, fill = membershipGold) => (
    <>
      {background && <Rect width={135} height={88} fill={background} />}
      <G transform="translate(49.5 8) scale(1.5)">
        <Mark color={fill} />
      </G>
      <Words x={32} y={76} size={26} width={71} color={fill}>
        PRO
      </Words>
    </>
  ));

/**
 * In a `plate` entry `fill` recolours the plate and the word turns to the theme's content colour;
 * in `redZoneTag` the plate stays red and `fill` colours the word. Plate text scales with the
 * height: `liveTag`, 28 by 16, gets a base line of 11.84, a size of 10.88 and a width of 20.
 */
export const brandIcons = {
  appIcon: picture([42, 42], (_theme, fill = core.coreWhite) => (
    <>
      <Rect width={42} height={42} rx={10} fill={core.coreBlueD1} />
      <G transform="translate(7.8 8) scale(1.1)">
        <Mark color={fill} />
      </G>
    </>
  )),
  quorvelLogo: picture([24, 24], ({ textColors }, fill = textColors.primary) => <Mark color={fill} />),
  sbLogo: wideLogo('SPORTSBOOK', 99),
  sbLogoVertical: tallLogo('SPORTSBOOK'),
  sbRacingLogoVertical: tallLogo('RACING'),
  casinoLogo: wideLogo('CASINO', 91),
  casinoLogoVertical: tallLogo('CASINO'),
  kelvora: wordMark('KELVORA', 96, 20),
  quorvelVipLogo: picture([96, 40], (_theme, fill = core.coreYellowL2) => (
    <>
      <G transform="translate(4 7) scale(1.1)">
        <Mark color={fill} />
      </G>
      <Words x={38} y={30} size={28} width={54} color={fill}>
        VIP
      </Words>
    </>
  )),
  qvPro: membershipMark(undefined),
  qvProDarkBackground: picture([36, 36], (_theme, fill = membershipGold) => (
    <>
      <Rect width={36} height={36} rx={18} fill={core.coreBlack} />
      <G transform="translate(6 5.5)">
        <Mark color={fill} />
      </G>
    </>
  )),
  qvProDarkFrame: picture([40, 26], (_theme, fill = membershipGold) => (
    <>
      <Rect x={0.5} y={0.5} width={39} height={25} rx={5} fill={core.coreBlack} stroke={fill} />
      <Words x={7} y={18} size={14} width={26} color={fill}>
        PRO
      </Words>
    </>
  )),
  Qvtv: picture([24, 16], ({ textColors }, fill = textColors.copy) => (
    <>
      <Rect x={1} y={1} width={22} height={14} rx={3} stroke={fill} strokeWidth={1.6} />
      <Words x={5.5} y={11.6} size={10} width={13} color={fill}>
        TV
      </Words>
    </>
  )),
  pffPoweredBy: wordMark('POWERED BY PFF', 88, 11),

  cashoutText: plate('CASH OUT', 62, 17, core.coreGreen),
  liveTag: plate('LIVE', 28, 16, core.coreRed),
  redZoneTag: picture([21, 16], (_theme, fill = core.coreWhite) => (
    <>
      <Rect width={21} height={16} rx={2} fill={core.coreRed} />
      <Words x={4} y={12} size={11} width={13} color={fill}>
        RZ
      </Words>
    </>
  )),
  sgpTag: plate('SGP', 34, 17, core.coreNavy),
  sgpMultiTag: plate('SGP+', 47, 17, core.coreNavy),

  thePulse: wordMark('THE PULSE', 150, 24),
  thePulseHorizontal: wordMark('THE PULSE', 100, 16),
  parlayHubHeaderTitle: wordMark('PARLAY HUB', 220, 40),
  VelmoraCondensedBannerLogo: wordMark('VELMORA', 84, 14),
  VelmoraStandaloneText: wordMark('VELMORA', 120, 20),
};
