import type { DimensionValue, TextStyle, ViewStyle } from 'react-native';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import type { RawColor } from '../../styles/ColorRGB';

type NameIn<Group extends keyof SportsbookTheme> = keyof SportsbookTheme[Group];

/** A name of the spacing scale or a number of points. */
export type Space = NameIn<'spacing'> | number;
export type BackgroundColor = NameIn<'backgroundColors'> | RawColor;
export type BorderColor = NameIn<'borderColors'> | RawColor;
export type TextColor = NameIn<'textColors'> | RawColor;
type Radius = NameIn<'borderRadius'> | number;
type Offset = Space | DimensionValue;

/** A shadow on one side of a panel, or all around it. */
export interface Shadow {
  orientation: 'up' | 'down' | 'left' | 'center';
  blur: number;
}

type Side = 'Top' | 'Bottom' | 'Left' | 'Right';
type Props<Name extends string, Value> = { [Key in Name]?: Value };

export interface LayoutProps
  extends
    Props<'width' | 'height' | 'minWidth' | 'minHeight' | 'maxWidth' | 'maxHeight', DimensionValue>,
    Props<'margin' | 'marginX' | 'marginY' | `margin${Side}`, Space>,
    Props<'padding' | 'paddingX' | 'paddingY' | `padding${Side}`, Space>,
    Props<'top' | 'left' | 'right' | 'bottom', Offset> {
  /** Takes all free space along the parent's main axis. */
  fill?: boolean;
  /** May grow into free space. */
  grow?: boolean;
  /** May shrink below its own size. */
  shrink?: boolean;
  flexShrink?: number;
  /** Its size before free space is shared, as a part of the parent's main axis: "42%". */
  ratio?: DimensionValue;
  alignSelf?: 'start' | 'center' | 'end' | 'stretch' | 'baseline';
  absolute?: boolean;
  /** On a web page only, as `fixed`. */
  sticky?: boolean;
  fixed?: boolean;
  zIndex?: number;
  opacity?: number;
}

export interface BoxStyleProps
  extends
    LayoutProps,
    Props<'borderWidth' | `border${Side}Width`, number>,
    Props<'borderColor' | `border${Side}Color`, BorderColor>,
    Props<'borderRadius' | 'borderTopRadius' | 'borderBottomRadius' | 'borderLeftRadius' | 'borderRightRadius', Radius>,
    Props<`border${'Top' | 'Bottom'}${'Left' | 'Right'}Radius`, Radius> {
  direction?: 'row' | 'column';
  /** Where the children sit across the main axis. */
  alignChildren?: 'start' | 'center' | 'end' | 'baseline' | 'stretch';
  /** Where they sit along it. Of this and `contentDistribution` the later prop wins. */
  contentPosition?: 'start' | 'center' | 'end';
  /** How the free space along the main axis is shared among them. */
  contentDistribution?: 'space-between' | 'space-around' | 'space-evenly' | 'center' | 'start' | 'end';
  alignWrappedChildren?: 'start' | 'center' | 'end' | 'stretch';
  flexWrap?: ViewStyle['flexWrap'];
  gap?: Space;
  backgroundColor?: BackgroundColor;
  borderStyle?: ViewStyle['borderStyle'];
  shadow?: Shadow;
  overflow?: 'hidden' | 'visible' | 'scroll' | 'auto';
  overflowX?: 'hidden' | 'visible' | 'auto';
  overflowY?: 'hidden' | 'visible' | 'auto';
  /** False lets touches pass through to what lies below. */
  interactionEnabled?: boolean;
}

export interface TextStyleProps extends LayoutProps {
  color?: TextColor;
  backgroundColor?: BackgroundColor;
  fontSize?: NameIn<'fontSizes'> | number;
  /** A variant of the copy font, or a weight: "700". */
  fontVariation?: keyof SportsbookTheme['fontFamily']['copy'];
  lineHeight?: NameIn<'lineHeights'> | number;
  textAlign?: TextStyle['textAlign'];
  textTransform?: TextStyle['textTransform'];
  textDecorationLine?: TextStyle['textDecorationLine'];
  letterSpacing?: number;
  /** The breaking of lines on a web page; a phone has its own. */
  wordBreak?: 'break-all' | 'break-word' | 'keep-all';
  hyphens?: 'auto' | 'none';
  whiteSpace?: 'nowrap' | 'break-spaces' | 'normal';
}
