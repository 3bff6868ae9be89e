import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useHasFailed } from '#/config/rendering/useHasFailed';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import type { PlayByPlayDocument, PlaySection } from '#/services/documents/live/playByPlay';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { SHORTEST_POLL_IN_MS } from '../scores/freshness';
import { usePacedPolling } from '../scores/usePacedPolling';

/** Not by the latest one's key: each can have that of the one before. No other follows the last one. */
function describeProgress({ drives, periods, innings }: PlayByPlayDocument) {
  const sections: readonly PlaySection[] = drives ?? periods ?? innings ?? [];
  return sections.length > 0 && `${sections.length} ${sections[0]?.inProgress}`;
}

/** The plays of what is going on stand beside it, and are newer there than in the whole. */
const listKnown = <Section extends PlaySection>(now: readonly Section[] = [], all: readonly Section[] = []) => [
  ...now.filter(({ plays }) => plays),
  ...all,
];

/**
 * What is going on now is asked for all the time; all that was before it, whenever a section has ended. What has come
 * once stays while a question fails.
 */
export function usePlayByPlayDocuments(eventId: number, isEnabled: boolean) {
  const { getPlayByPlays } = useDependencies().methods[HostType.QVX_API];
  const { data, isErrored, isSuccess, makeManualRequest } = usePacedPolling(
    () => getPlayByPlays.fetchCurrent(eventId),
    SHORTEST_POLL_IN_MS,
    isEnabled,
  );
  const current = useLastKnown(data);
  const isFailing = useHasFailed(isErrored, isSuccess);

  const [whole, setWhole] = useState<PlayByPlayDocument>();
  const [missingCount, setMissingCount] = useState(0);
  const progress = current && describeProgress(current);
  useRequestFor(progress ? `${eventId} ${progress} ${missingCount}` : undefined, {
    start: () => getPlayByPlays.fetchAll(eventId),
    onSuccess: setWhole,
  });
  const reference: PlayByPlayDocument = {
    ...whole,
    drives: listKnown(current?.drives, whole?.drives),
    periods: listKnown(current?.periods, whole?.periods),
  };
  /** The whole can be a moment older than the end of a section. */
  const askForMissingPlays = () => setMissingCount((count) => count + 1);
  return { current, reference, isFailing, askForPlays: makeManualRequest, askForMissingPlays };
}
