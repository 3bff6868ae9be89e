/*
 * Holds the tables that drive the style props and derives the props' types from them, so a new row
 * brings both behaviour and type. `createStyleResolver` takes such a table: a row's first entry is
 * the key set on the native style, the second, where present, the theme group searched for a
 * string value. `ValueOf` reads the same row to work out what the prop accepts, and `PropsOf` does
 * so for a whole table. This depends on `as const`, since widened strings would lose the key and
 * group names.
 */
import type { TextStyle } from 'react-native';
import type { ColorToken, TokenGroup, TokenOf } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from './ColorRGB';
import type { StyleProp } from './createStyleResolver';

/** Every style prop of the token kit: the style key that it sets and the theme group that its value may name. */
export const boxStyleProps = {
  color: ['color', 'colors'],
  bg: ['backgroundColor', 'colors'],
  backgroundColor: ['backgroundColor', 'colors'],
  borderColor: ['borderColor', 'colors'],
  borderTopColor: ['borderTopColor', 'colors'],
  borderRightColor: ['borderRightColor', 'colors'],
  borderBottomColor: ['borderBottomColor', 'colors'],
  borderLeftColor: ['borderLeftColor', 'colors'],

  m: ['margin', 'space'],
  mt: ['marginTop', 'space'],
  mr: ['marginRight', 'space'],
  mb: ['marginBottom', 'space'],
  ml: ['marginLeft', 'space'],
  mx: ['marginHorizontal', 'space'],
  my: ['marginVertical', 'space'],
  margin: ['margin', 'space'],
  marginTop: ['marginTop', 'space'],
  marginRight: ['marginRight', 'space'],
  marginBottom: ['marginBottom', 'space'],
  marginLeft: ['marginLeft', 'space'],
  marginX: ['marginHorizontal', 'space'],
  marginY: ['marginVertical', 'space'],
  p: ['padding', 'space'],
  pt: ['paddingTop', 'space'],
  pr: ['paddingRight', 'space'],
  pb: ['paddingBottom', 'space'],
  pl: ['paddingLeft', 'space'],
  px: ['paddingHorizontal', 'space'],
  py: ['paddingVertical', 'space'],
  padding: ['padding', 'space'],
  paddingTop: ['paddingTop', 'space'],
  paddingRight: ['paddingRight', 'space'],
  paddingBottom: ['paddingBottom', 'space'],
  paddingLeft: ['paddingLeft', 'space'],
  paddingX: ['paddingHorizontal', 'space'],
  paddingY: ['paddingVertical', 'space'],
  gap: ['gap', 'space'],
  rowGap: ['rowGap', 'space'],
  columnGap: ['columnGap', 'space'],

  width: ['width', 'sizes'],
  height: ['height', 'sizes'],
  minWidth: ['minWidth', 'sizes'],
  maxWidth: ['maxWidth', 'sizes'],
  minHeight: ['minHeight', 'sizes'],
  maxHeight: ['maxHeight', 'sizes'],

  borderRadius: ['borderRadius', 'radii'],
  borderTopLeftRadius: ['borderTopLeftRadius', 'radii'],
  borderTopRightRadius: ['borderTopRightRadius', 'radii'],
  borderBottomLeftRadius: ['borderBottomLeftRadius', 'radii'],
  borderBottomRightRadius: ['borderBottomRightRadius', 'radii'],
  borderWidth: ['borderWidth', 'borderWidths'],
  borderTopWidth: ['borderTopWidth', 'borderWidths'],
  borderRightWidth: ['borderRightWidth', 'borderWidths'],
  borderBottomWidth: ['borderBottomWidth', 'borderWidths'],
  borderLeftWidth: ['borderLeftWidth', 'borderWidths'],
  borderStyle: ['borderStyle', 'borderStyles'],

  boxShadow: ['boxShadow', 'shadows'],
  shadowColor: ['shadowColor', 'colors'],
  shadowOffset: ['shadowOffset'],
  shadowOpacity: ['shadowOpacity'],
  shadowRadius: ['shadowRadius'],

  display: ['display'],
  flexDirection: ['flexDirection'],
  flexWrap: ['flexWrap'],
  flex: ['flex'],
  flexGrow: ['flexGrow'],
  flexShrink: ['flexShrink'],
  flexBasis: ['flexBasis'],
  alignItems: ['alignItems'],
  alignSelf: ['alignSelf'],
  alignContent: ['alignContent'],
  justifyContent: ['justifyContent'],

  position: ['position'],
  top: ['top'],
  right: ['right'],
  bottom: ['bottom'],
  left: ['left'],
  zIndex: ['zIndex', 'zIndices'],
  overflow: ['overflow'],
  opacity: ['opacity'],
  textAlign: ['textAlign'],
} as const satisfies Record<string, StyleProp>;

/**
 * Adds the type settings to all box rows. Each setting searches its own group, so one name can
 * serve several props: `labelMedium` gives 12 as `fontSize` and 16 as `lineHeight`. `case` and
 * `decoration` are the rows here whose prop name differs from the style key they set.
 */
export const textStyleProps = {
  ...boxStyleProps,
  fontFamily: ['fontFamily', 'fonts'],
  fontSize: ['fontSize', 'fontSizes'],
  fontWeight: ['fontWeight', 'fontWeights'],
  fontStyle: ['fontStyle'],
  lineHeight: ['lineHeight', 'lineHeights'],
  letterSpacing: ['letterSpacing', 'letterSpacings'],
  case: ['textTransform', 'textCase'],
  decoration: ['textDecorationLine', 'textDecoration'],
} as const satisfies Record<string, StyleProp>;

/** Keeps the token names in sight where a prop also takes any text. Colours are names, or plainly no names. */
type Loose<Value> = string extends Value ? Exclude<Value, string> | (string & {}) : Value;
/**
 * A colour row takes token names and raw colours but not just any text, so a misspelt name fails
 * to compile instead of reaching the style as it is. Other rows take what `TextStyle` allows for
 * the target key, plus the names of their group; a row without a group, such as `flex`, adds no
 * names.
 */
type ValueOf<Prop extends StyleProp> = Prop[1] extends 'colors'
  ? ColorToken | RawColor
  : | Loose<Prop[0] extends keyof TextStyle ? TextStyle[Prop[0]] : never>
    | (Prop[1] extends TokenGroup ? TokenOf<Prop[1]> : never);

/**
 * Each prop may be left out or given as a list, of which the resolver uses the first entry:
 * `fontSize` with `['bodySmallRegular', 'bodyLargeRegular']` draws at 12.
 */
type PropsOf<Table extends Record<string, StyleProp>> = {
  [Name in keyof Table]?: ValueOf<Table[Name]> | readonly ValueOf<Table[Name]>[];
};

export type BoxStyleProps = PropsOf<typeof boxStyleProps>;
export type TextStyleProps = PropsOf<typeof textStyleProps>;
