import { createElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { colorOf } from '../styles/colorOf';
import type { TextColor } from '../styles/styleProps';
import { findIcon, type IconName } from './iconSets';

export interface IconProps {
  /** Of either icon set. */
  name: IconName | undefined;
  /** Width and height together; without any size the drawing has its own. */
  size?: number;
  width?: number | string;
  height?: number | string;
  /** How it fills a size of another shape; otherwise it fits in whole. */
  preserveAspectRatio?: 'none' | 'xMidYMid slice';
  fill?: TextColor;
  /** Looks in the popular set first. */
  isPopularIcon?: boolean;
  /** Drawn when there is no name, say because a service sent one that neither set has. */
  fallback?: IconName;
  /** Margins and transforms. */
  style?: StyleProp<ViewStyle>;
  variant?: string;
  title?: string;
  accessibilityLabel?: string;
  testID?: string;
  'data-testid'?: string;
}

/** A drawing by its name. Without a title or label it is an ornament, which screen readers skip. */
export function Icon({
  name,
  size,
  width = size,
  height = size,
  fill,
  isPopularIcon,
  fallback,
  title,
  accessibilityLabel = title,
  'data-testid': webTestID,
  testID = webTestID,
  style,
  ...props
}: IconProps) {
  const { textColors } = useStyleTheme();
  const Drawing = findIcon(name, isPopularIcon) ?? findIcon(fallback);
  if (!Drawing) return null;
  const semantics = accessibilityLabel
    ? { accessibilityRole: 'image' as const, accessibilityLabel }
    : { 'aria-hidden': true };
  return createElement(Drawing, {
    ...props,
    ...semantics,
    // Browsers would squeeze a drawing before they break the text beside it.
    style: [{ flexShrink: 0 }, style],
    ...(width !== undefined && { width }),
    ...(height !== undefined && { height }),
    fill: fill && colorOf(textColors, fill),
    // Some drawings have an identifier of their own.
    ...(testID !== undefined && { testID }),
  });
}
