import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getExperienceSubscriptionData } from './experienceAnswers';
import { getExperienceBySportexIdDocuments } from './getExperienceBySportexIdDocuments';
import { useBetBuilderClient } from './useBetBuilderClient';
import { validateExperience } from './validateExperience';

const POLL_INTERVAL_IN_MS = 5000;

/**
 * Lays pushed changes over the answer in the client's cache, where all who ask for the game find them. Tells whether any
 * are to be expected: the service may refuse.
 */
function useExperienceUpdates(eventId: string, isWanted: boolean): boolean {
  const client = useApolloClient(useBetBuilderClient());
  const [isEnded, setIsEnded] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const { query, subscription } = getExperienceBySportexIdDocuments();
    const variables = { eventId };
    // Past the cache: it would take over the fields that are null because they haven't changed.
    const updates = client.subscribe({ query: subscription, variables, fetchPolicy: 'no-cache' }).subscribe({
      next: ({ data }) =>
        void client.cache.updateQuery(
          { query, variables },
          (current) => data && getExperienceSubscriptionData(current, current, data),
        ),
      error: () => setIsEnded(true),
      complete: () => setIsEnded(true),
    });
    return () => updates.unsubscribe();
  }, [client, eventId, isWanted]);
  return isWanted && !isEnded;
}

/** A game's cards, kept fresh: pushed, or asked for again and again; also below the screens of one card and of the betslip. */
export function useGetOBPExperience(eventId: string, shouldPoll = true) {
  const client = useApolloClient(useBetBuilderClient());
  const isPushed = useExperienceUpdates(eventId, useFeatureFlag(Flag.ZEP_USE_OBP_APPSYNC_SUBSCRIPTIONS) === true);
  const question = { query: getExperienceBySportexIdDocuments().query, variables: { eventId } };
  // Updates change what is there: a first answer that failed has to be asked for again.
  const isWanted = () => (isPushed ? !client.cache.readQuery(question) : shouldPoll);
  const { data, ...result } = useQuery(question.query, {
    client,
    variables: question.variables,
    pollInterval: POLL_INTERVAL_IN_MS,
    skipPollAttempt: () => !isWanted(),
    // What is on screen stays there until another answer comes.
    notifyOnNetworkStatusChange: false,
  });
  return { ...result, experience: validateExperience(data?.getExperienceBySportexId) };
}
