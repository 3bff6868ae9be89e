import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import type { MarketLayoutDisplayConfig } from '../../model/layout/layoutDisplayConfig';
import type { MarketLayout } from '../../model/layout/layoutRecords';
import type { GetRewardAnnotation, RewardAnnotationRecord } from '../parts/RewardAnnotation';

/** What a list hands to each of its market rows. */
export interface MarketRowSettings {
  layoutConfig: MarketLayoutDisplayConfig;
  isMarketShowingAllSelections?(id: string | number): boolean;
  toggleShowAllSelections?(layout: MarketLayout): void;
  getRewardAnnotationCopyFromRestrictions?: GetRewardAnnotation;
  /** What the page's document says of its markets. */
  marketBlurbs?: MarketBlurbs;
}

export interface BodyProps<Layout extends MarketLayout> extends MarketRowSettings {
  layout: Layout;
  isShowingAll: boolean;
  rewardAnnotation?: RewardAnnotationRecord;
}

/** What a row's height depends on. */
export interface HeightInput<Layout extends MarketLayout> {
  layout: Layout;
  isShowingAll: boolean;
  hasDate: boolean;
  hasReward: boolean;
  layoutConfig: MarketLayoutDisplayConfig;
}
