import type { PersonalizationKeys } from '../../model/personalizationSlice';
import { ContentRoutes } from '../screenState/pageVocabulary';

/** What the home page first asks of its tabs. */
export const homeTabsRequest = ({ contextKeys: { competitionsHash } }: PersonalizationKeys, isListOnly: boolean) => ({
  endpoint: ContentRoutes.TABS as string,
  personalizationToken: JSON.stringify({ contextKeys: { competitionsHash } }),
  /** With what the selected tab shows. */
  includeSelectedTabContent: !isListOnly,
});
