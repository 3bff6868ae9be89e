import type { ReactElement } from 'react';
import type { FeatureRow } from '../model/rows/contentRows';
import type { MarketRowSettings } from '../rows/layouts/bodyTypes';

/** What a screen says of its list, for every row of it. */
export interface ContentListSettings extends MarketRowSettings {
  isHeaderIdExpanded(id: string): boolean;
  toggleHeaderIdExpansion(id: string, marketIds?: readonly string[], isExpanded?: boolean): void;
  /** Rows of the features that the screen shows. */
  drawFeatureRow?(row: FeatureRow, settings: ContentListSettings): ReactElement | null;
  /** Of the log when a market opens or closes. */
  module?: string;
}
