import { isWeb } from '#/config/platform/platformChecks';
import type { StyleProp } from '../../styles/createStyleResolver';
import { styleUtils } from '../../styles/styleUtils';
import type { BoxStyleProps, LayoutProps, Shadow, TextStyleProps } from './styleProps';

type Table<Props> = { readonly [Name in keyof Required<Props>]: StyleProp };

/** A flag that sets some styles while it is on. */
const flag = (style: object): StyleProp => [(isOn: boolean) => (isOn ? style : undefined)];
/** "start" and "end" for the ends of an axis. */
const axis = (styleKey: string): StyleProp => [(value: string) => ({ [styleKey]: styleUtils.convertFlexValue(value) })];
const both = (first: string, second: string, tokenGroup: string): StyleProp => [
  (value: unknown) => ({ [first]: value, [second]: value }),
  tokenGroup,
];
/** A phone's layout doesn't know the key. */
const webOnly = (styleKey: string): StyleProp => [(value: unknown) => (isWeb ? { [styleKey]: value } : undefined)];

const SHADOW_COLOR = '#0000002E';
const shadowOffsets = { up: [0, -1], center: [0, 0], down: [0, 1], left: [-1, 0] };

function boxShadowOf({ orientation, blur }: Shadow) {
  const [x, y] = shadowOffsets[orientation].map((side) => `${side * Math.ceil(blur / 2)}px`);
  return { boxShadow: `${x} ${y} ${blur}px ${SHADOW_COLOR}` };
}

const layoutTable: Table<LayoutProps> = {
  fill: flag({ flex: 1 }),
  grow: flag({ flexGrow: 1 }),
  shrink: flag({ flexShrink: 1 }),
  flexShrink: ['flexShrink'],
  ratio: ['flexBasis'],
  alignSelf: axis('alignSelf'),

  width: ['width'],
  height: ['height'],
  minWidth: ['minWidth'],
  minHeight: ['minHeight'],
  maxWidth: ['maxWidth'],
  maxHeight: ['maxHeight'],

  margin: ['margin', 'spacing'],
  marginX: ['marginHorizontal', 'spacing'],
  marginY: ['marginVertical', 'spacing'],
  marginTop: ['marginTop', 'spacing'],
  marginBottom: ['marginBottom', 'spacing'],
  marginLeft: ['marginLeft', 'spacing'],
  marginRight: ['marginRight', 'spacing'],
  padding: ['padding', 'spacing'],
  paddingX: ['paddingHorizontal', 'spacing'],
  paddingY: ['paddingVertical', 'spacing'],
  paddingTop: ['paddingTop', 'spacing'],
  paddingBottom: ['paddingBottom', 'spacing'],
  paddingLeft: ['paddingLeft', 'spacing'],
  paddingRight: ['paddingRight', 'spacing'],

  absolute: flag({ position: 'absolute' }),
  sticky: flag(isWeb ? { position: 'sticky' } : {}),
  fixed: flag(isWeb ? { position: 'fixed' } : {}),
  top: ['top', 'spacing'],
  left: ['left', 'spacing'],
  right: ['right', 'spacing'],
  bottom: ['bottom', 'spacing'],
  zIndex: ['zIndex'],
  opacity: ['opacity'],
};

export const boxTable: Table<BoxStyleProps> = {
  ...layoutTable,
  direction: ['flexDirection'],
  alignChildren: axis('alignItems'),
  contentPosition: axis('justifyContent'),
  contentDistribution: axis('justifyContent'),
  alignWrappedChildren: axis('alignContent'),
  flexWrap: ['flexWrap'],
  gap: ['gap', 'spacing'],
  backgroundColor: ['backgroundColor', 'backgroundColors'],

  borderWidth: ['borderWidth'],
  borderTopWidth: ['borderTopWidth'],
  borderBottomWidth: ['borderBottomWidth'],
  borderLeftWidth: ['borderLeftWidth'],
  borderRightWidth: ['borderRightWidth'],
  borderColor: ['borderColor', 'borderColors'],
  borderTopColor: ['borderTopColor', 'borderColors'],
  borderBottomColor: ['borderBottomColor', 'borderColors'],
  borderLeftColor: ['borderLeftColor', 'borderColors'],
  borderRightColor: ['borderRightColor', 'borderColors'],
  borderStyle: ['borderStyle'],

  borderRadius: ['borderRadius', 'borderRadius'],
  borderTopRadius: both('borderTopLeftRadius', 'borderTopRightRadius', 'borderRadius'),
  borderBottomRadius: both('borderBottomLeftRadius', 'borderBottomRightRadius', 'borderRadius'),
  borderLeftRadius: both('borderTopLeftRadius', 'borderBottomLeftRadius', 'borderRadius'),
  borderRightRadius: both('borderTopRightRadius', 'borderBottomRightRadius', 'borderRadius'),
  borderTopLeftRadius: ['borderTopLeftRadius', 'borderRadius'],
  borderTopRightRadius: ['borderTopRightRadius', 'borderRadius'],
  borderBottomLeftRadius: ['borderBottomLeftRadius', 'borderRadius'],
  borderBottomRightRadius: ['borderBottomRightRadius', 'borderRadius'],

  shadow: [boxShadowOf],
  overflow: [(overflow: string) => ({ overflow: overflow === 'auto' && !isWeb ? 'scroll' : overflow })],
  overflowX: webOnly('overflowX'),
  overflowY: webOnly('overflowY'),
  interactionEnabled: [(isEnabled: boolean) => (isEnabled ? undefined : { pointerEvents: 'none' })],
};

/** The font's variant is missing here: it chooses between family and weight. */
export const textTable: Table<Omit<TextStyleProps, 'fontVariation'>> = {
  ...layoutTable,
  color: ['color', 'textColors'],
  backgroundColor: ['backgroundColor', 'backgroundColors'],
  fontSize: ['fontSize', 'fontSizes'],
  lineHeight: ['lineHeight', 'lineHeights'],
  textAlign: ['textAlign'],
  textTransform: ['textTransform'],
  textDecorationLine: ['textDecorationLine'],
  letterSpacing: ['letterSpacing'],
  wordBreak: webOnly('wordBreak'),
  hyphens: webOnly('hyphens'),
  whiteSpace: webOnly('whiteSpace'),
};
