/*
 * Sends choices to the CTS host in pages and puts the states that come back into the store. Each
 * use of the hook has pages of its own, which are cancelled when its component goes.
 */
import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { describeFailure } from '#/services/http/describeFailure';
import { obpActions } from '../../model/obpSlice';
import { createChoicePages } from '../../quotes/choicePages';

/** Asks whether choices still stand. */
export function useValidateChoices() {
  const { methods, store, featureFlags } = useDependencies();
  const [pages] = useState(() => createChoicePages<Choice[]>());
  useEffect(() => pages.cancel, [pages]);

  function validateChoices(choiceIds: readonly string[]) {
    // Read at each call, so callers needn't look at the flag themselves.
    if (!featureFlags.get(Flag.ZEP_ENABLE_OBP_BULK_SUSPENSION)) return;
    void pages.send(choiceIds, {
      ask: (page) => methods[HostType.CTS].getChoicesStatus(page),
      onAnswer: (choices) => void store.dispatch(obpActions.updateChoicesStatus(choices)),
      // A failure is only logged; no state in the store is touched.
      onFailure: (error) => console.warn('CTS request error', describeFailure(error)),
    });
  }
  return { validateChoices };
}
