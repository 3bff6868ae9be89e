import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { describeFailure } from '#/services/http/describeFailure';
import { obpActions } from '../model/obpSlice';
import { createChoicePages } from '../quotes/choicePages';

type Statuses = Readonly<Record<string, { status: string }>>;

/**
 * Asks whether choices still stand. With the clock of their states the service may answer from its cache, a page at a
 * time; without it, it looks anew at all of them.
 */
export function useValidateChoices(statusClock?: number) {
  const { methods, store, featureFlags } = useDependencies();
  const [pages] = useState(() => createChoicePages<Statuses>());
  useEffect(() => pages.cancel, [pages]);
  const service = methods[HostType.CHAPI];
  const isCached = statusClock !== undefined && featureFlags.get(Flag.ZEP_ENABLE_CACHED_CHOICE_VALIDATION);

  const validateChoices = (choiceIds: readonly string[]) =>
    pages.send(choiceIds, {
      size: isCached ? undefined : choiceIds.length,
      ask: (page) =>
        isCached ? service.validateChoiceStatusesCached(page, statusClock) : service.validateChoiceStatuses(page),
      onAnswer: (answer) => void store.dispatch(obpActions.receiveValidatedChoices(answer)),
      onFailure(error, page) {
        console.warn(`CHAPI choice validation ${isCached ? 'GET' : 'POST'} request error`, describeFailure(error));
        store.dispatch(obpActions.forgetStatusClock(page));
      },
    });
  return { validateChoices, cancelRequest: pages.cancel };
}
