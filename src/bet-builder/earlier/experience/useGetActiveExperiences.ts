import { gql } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { DocumentNode } from 'graphql';
import { useEffect } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { obpActions } from '../../model/obpSlice';
import { useBetBuilderClient } from './useBetBuilderClient';

const POLL_INTERVAL_IN_MS = 5000;

let query: DocumentNode | undefined;

export function getActiveExperiencesDocuments(): { query: DocumentNode } {
  query ??= gql`
    query GetActiveExperiences {
      getActiveExperiences {
        hwm
        statusHwm
        competition
        competitionAssets {
          logo
        }
        eventName
        eventNameAbbr
        optionsDescriptions {
          teams {
            side
            assets {
              teamLogo
            }
          }
        }
        sportexCompetitionId
        sportexEventId
        eventId
        startTime
        status
        inPlay
      }
    }
  `;
  return { query };
}

/**
 * All games that have a bet builder, for a betslip that takes selections of each of them. The betslip may lie over the
 * page that asks: its prices follow these answers.
 */
export function useGetActiveExperiences() {
  const dispatch = useStoreDispatch();
  const isGlobalBetslip = useFeatureFlag(Flag.ZEP_OBP_ENABLE_GLOBAL_BETSLIP) === true;
  const { data, loading, error, refetch } = useQuery(getActiveExperiencesDocuments().query, {
    client: useBetBuilderClient(),
    skip: !isGlobalBetslip,
    fetchPolicy: 'no-cache',
    pollInterval: POLL_INTERVAL_IN_MS,
    // Only the first answer is waited for: a page that has nothing to show doesn't flicker with each question.
    notifyOnNetworkStatusChange: false,
  });
  useEffect(() => {
    if (data) dispatch(obpActions.setActiveExperiences(data));
  }, [data, dispatch]);
  return { loading, onRetry: error ? () => void refetch() : undefined };
}
