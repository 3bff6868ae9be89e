import type { ReactNode } from 'react';
import type { SelectionCellProps } from '#/content-components/pulse/selectionCell';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import type { SelectionState } from './selectionProps';

export interface SelectionLook extends Pick<BoxStyleProps, 'marginX' | 'marginRight' | 'marginBottom' | 'height'> {
  /** A short name inside the cell. */
  selectionName?: string;
  selectionNameFontSize?: keyof SportsbookTheme['fontSizes'];
  inlineBlock?: boolean;
  inlineRow?: boolean;
  centeredDisplay?: boolean;
  compactDisplay?: boolean;
  /** Drawn first: a player's picture. */
  startComponent?: ReactNode;
  /** The row's title, where it says more than the names of market and runner. */
  activeAccessibilityLabel?: string;
}

export type SelectionProps = SelectionCellProps & SelectionLook;
export type RenderedSelection = SelectionProps & SelectionState;
