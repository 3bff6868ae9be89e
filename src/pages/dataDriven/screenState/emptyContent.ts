import { DataDrivenUiControlledContent } from './pageVocabulary';
import type { DataDrivenUiItem } from './screenStateTypes';

export const emptyState = (title: string, subtitle: string): readonly DataDrivenUiItem[] => [
  {
    component: 'EmptyState',
    metadata: { [DataDrivenUiControlledContent.TAB_CONTROLLED]: true },
    emptyStateConfig: { title, subtitle },
  },
];

const DEFAULT_EMPTY_STATE_CONTENT = emptyState('emptyState.emptyTabState.title', 'emptyState.emptyTabState.subtitle');

/** What a tab or a pill shows: that there is nothing, where it has nothing. */
export const contentOf = ({ content }: { content?: readonly DataDrivenUiItem[] }) =>
  content?.length ? content : DEFAULT_EMPTY_STATE_CONTENT;
