import type { TokenGroup, TokenOf } from '#/config/theme/tokens/themeTypes';
import { badgeStyle } from './badgeStyle';
import { buttonStyle } from './buttonStyle';
import type { RawColor } from './ColorRGB';
import { pillStyle } from './pillStyle';
import { tabsStyle } from './tabsStyle';
import { tagStyle } from './tagStyle';

/** A caller's overrides may name any token or raw value, not only those that the resolver chooses. */
export type StyleOverrides<Style> = { [Field in keyof Style]?: Style[Field] | TokenOf<TokenGroup> | RawColor | number };

const withOverrides =
  <Look, Style extends object>(styleOf: (look: Look) => Style) =>
  (look: Look, overrides?: StyleOverrides<Style>) =>
    ({ ...styleOf(look), ...overrides }) as Style;

/** From a component's state to what it draws with: token names and sizes. */
export const styleResolvers = {
  badge: withOverrides(badgeStyle),
  button: withOverrides(buttonStyle),
  pill: withOverrides(pillStyle),
  tag: withOverrides(tagStyle),
  tabs: withOverrides(tabsStyle),
};
