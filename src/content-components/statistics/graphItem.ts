/*
 * The data of one bar and the colours that graph parts accept.
 */
import type { ReactNode } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';

export interface GraphItem {
  value: number;
  /** Stands under the bar. */
  graphLabel: ReactNode;
  /**
   * Keys both bar and label, so no repeats within one graph.
   */
  uniqueId: string | number;
}

export type GraphColor = ColorToken | RawColor;
