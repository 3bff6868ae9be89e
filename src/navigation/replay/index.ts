// Playing back recorded answers, for the screens that take part.
export { isFrozen } from '#/services/replay/replayFreeze';
export { getReplayHeaders } from '#/services/replay/replayHeaders';
export { tabsImplementedFor } from './pageReplayHeaders';
export { useFreezeForReplay, useManualReplayRequest, useReplay, useReplayHeaders } from './replayHooks';
export { useReplayedPolling } from './useReplayedPolling';
