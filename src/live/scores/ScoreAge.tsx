import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { formatAbsoluteTime } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ResponseAge } from '#/services/http/answers';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useStateSelector } from '#/store/useStateSelector';
import { calcRemainingTtl } from './freshness';

const STEP_IN_MS = 2000;
/** A few requests may fail before anybody is told. */
const PATIENCE_IN_MS = 15_000;

/**
 * When the last answer to a query came, once it is old: although it is asked for all the time, none has come for a while.
 * Only time on screen counts, as nothing is asked for meanwhile.
 */
function useSilentSince(queryKey: string, isAsked: boolean): number | undefined {
  const queries = useQueryClient();
  const isOnScreen = useHostScreenIsActive();
  const [silentSince, setSilentSince] = useState<number>();
  useEffect(() => {
    if (!isAsked || !isOnScreen) return undefined;
    const stateOf = () => queries.getQueryState<ResponseAge>([queryKey]);
    let lastAnswer = stateOf()?.dataUpdatedAt;
    let silentInMs = 0;
    const timer = setInterval(() => {
      const { data, dataUpdatedAt } = stateOf() ?? {};
      silentInMs = dataUpdatedAt === lastAnswer ? silentInMs + STEP_IN_MS : 0;
      lastAnswer = dataUpdatedAt;
      const isSilent = silentInMs > calcRemainingTtl(data, STEP_IN_MS) + PATIENCE_IN_MS;
      setSilentSince((isSilent && dataUpdatedAt) || undefined);
    }, STEP_IN_MS);
    return () => {
      clearInterval(timer);
      setSilentSince(undefined);
    };
  }, [queries, queryKey, isAsked, isOnScreen]);
  return silentSince;
}

interface ScoreAgeProps {
  /** Of the query that brings the score. */
  queryKey: string;
  inPlay: boolean;
  color?: TextColor;
}

/** Says of an old score that it is old: a live game's would be taken for the present one. */
export function ScoreAge({ queryKey, inPlay, color }: ScoreAgeProps) {
  const silentSince = useSilentSince(queryKey, inPlay);
  const region = useStateSelector(getSportsbookRegion);
  if (silentSince === undefined) return null;
  const time = formatAbsoluteTime(new Date(silentSince).toISOString(), region);
  return (
    <Text
      marginTop="small"
      marginBottom="smaller"
      fontSize="smallcopy"
      color={color}
      textAlign="center"
      accessibilityRole="alert"
    >
      {QVLocalisedString('scoreboard.lastUpdated', { time })}
    </Text>
  );
}
