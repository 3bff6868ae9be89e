import { Tag } from '#/design-system/talvora';

/** Marks an event that is being played. */
export const LiveTag = ({ testId = 'live-tag' }: { testId?: string }) => (
  <Tag intent="important" size="condensed" borderColor="coreRed" testID={testId}>
    Live
  </Tag>
);
