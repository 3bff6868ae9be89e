import { Tag } from '#/design-system/talvora';

/** Marks an event that is being played. */
export const LiveTag = ({ testId = 'live-tag' }: { testId?: string }) => (
  <Tag intent="important" size="condensed" borderColor="coreRed" pt="space025" pr="space05" testID={testId}>
    Live
  </Tag>
);
