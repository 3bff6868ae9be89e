import { useEffect } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useHasValueChanged } from '#/config/rendering/useHasValueChanged';
import { useOwnSelector } from '#/store/useOwnSelector';
import { createGetOwnScore } from '#/live/model/scoreSelectors';
import { useGetScore } from '#/live/scores/useGetScore';
import { useStateSelector } from '#/store/useStateSelector';
import { getCurrentStat, readCurrentStat } from '#/live/model/currentStat';

interface ComparedBet {
  eventId: number;
  /** Goes along with what is reported. */
  context: { inPlay?: boolean; marketId?: string; selectionId?: number };
}

/** Reports the score of a bet's event as both of its sources have it, each time that one of them says something new. */
function useLiveScoringConsistencyAnalytics({ eventId, context }: ComparedBet) {
  const { analytics } = useDependencies();
  const { data } = useGetScore(eventId, context.inPlay ?? false);
  const sportDetails = data?.sportDetails;
  const home = { eventId, homeOrAway: 'HOME' } as const;
  const away = { eventId, homeOrAway: 'AWAY' } as const;
  const ipsScoreHome = useOwnSelector(createGetOwnScore, home);
  const ipsScoreAway = useOwnSelector(createGetOwnScore, away);
  // Without details of its own the selector would read the other source.
  const dalHome = useOwnSelector(createGetOwnScore, { ...home, sportDetails });
  const dalAway = useOwnSelector(createGetOwnScore, { ...away, sportDetails });
  const ipsStatValue = useStateSelector((state) => getCurrentStat(state, { eventId, ...context }));
  const compared = {
    ipsScoreHome,
    ipsScoreAway,
    dalScoreAway: sportDetails ? dalAway : undefined,
    dalScoreHome: sportDetails ? dalHome : undefined,
    dalStatValue: readCurrentStat(data, context),
    ipsStatValue,
  };
  const hasChanged = useHasValueChanged(compared, true);
  useEffect(() => {
    if (!hasChanged || compared.dalScoreHome === undefined || compared.dalScoreAway === undefined) return;
    analytics.logDev(EventNames.LSC_COMPARED, { ...context, ...compared });
  });
}

function LiveScoringConsistencyAnalyticsOn(bet: ComparedBet) {
  useLiveScoringConsistencyAnalytics(bet);
  return null;
}

/** Tells the developers whether the two sources of a live score agree. Draws nothing. */
export function LiveScoringConsistencyAnalytics({ enabled, ...bet }: ComparedBet & { enabled: boolean }) {
  const isOn = useFeatureFlag(Flag.VORN_LSC_ANALYTICS);
  return isOn && enabled ? <LiveScoringConsistencyAnalyticsOn {...bet} /> : null;
}
