/*
 * Asks again for prices and states of choices when the marks of their games move, and when a game
 * is opened that already has choices. A selector boils the marks down to one string; when it
 * differs, an effect reads the store, compares with the marks of its last run and sends the
 * choices concerned to be quoted and validated, or only validated. The joint quote of the selected
 * choices is left to useCombineChoices.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import type { GraphExperience } from '#/services/betBuilder/graphExperience';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import type { CardChoices } from '../../model/cards/cardExperience';
import { getSelectedChoicesForExperience } from '../../model/selectors/betslipSelectors';
import { getExperienceChoices, getObpExperiences } from '../../model/selectors/cardSelectors';
import { useExperienceContext } from '../experience/ExperienceContext';
import { useQuoteBatchedChoices } from '../useQuoteBatchedChoices';
import { getChoicesWithHwmChanges, getInterestedEvents, type InterestedEvents } from './changedMarks';
import { useCombineChoices } from './useCombineChoices';
import { useValidateChoices } from './useValidateChoices';

/** All that the game's cards offer now. */
export const selectChoiceIdsFromChoices = (choicesForCard: Readonly<Record<string, CardChoices>>): string[] => [
  ...new Set(Object.values(choicesForCard).flatMap(({ choices }) => choices.flatMap((id) => id ?? []))),
];

/**
 * Without the global betslip the marks come from the experience itself. With it they come from the
 * active experiences in the store, and a game that isn't among them is left out.
 */
function findInterest(state: RootState, isGlobalBetslip: boolean, experience: GraphExperience): InterestedEvents {
  const choiceIds = selectChoiceIdsFromChoices(getExperienceChoices(state));
  const { sportexEventId, hwm, statusHwm } = experience;
  if (!isGlobalBetslip) return { [sportexEventId]: { hwm, statusHwm, choiceIds } };
  return getInterestedEvents({
    activeEvents: state.obp.activeExperiences.events,
    choices: state.obp.choices,
    selectedChoices: getSelectedChoicesForExperience(state),
    currentExperienceEventId: sportexEventId,
    choiceIdsFromCurrentExperience: choiceIds,
  });
}

/**
 * Gives "1 7 7" for game 1 with both marks at 7. Choice ids are left out, so new choices alone
 * don't set off an update.
 */
const describeMarks = (events: InterestedEvents) =>
  Object.entries(events)
    .map(([eventId, { hwm, statusHwm }]) => `${eventId} ${hwm} ${statusHwm}`)
    .join();

/** A new list ends the one that is under way, so each reason to ask has lists of its own. */
function useValidateAndQuoteChoices() {
  const { quoteChoices } = useQuoteBatchedChoices();
  const { validateChoices } = useValidateChoices();
  return (choiceIds: readonly string[]) => {
    // An empty list stops here, so a change that concerns no choice leaves running requests alone.
    if (choiceIds.length === 0) return;
    validateChoices(choiceIds);
    void quoteChoices(choiceIds);
  };
}

/** Keeps prices and states of all choices in step with the marks that their games carry. */
export function useUpdateDataOnChanges() {
  const { store } = useDependencies();
  const { experience, experienceKey } = useExperienceContext();
  const isGlobalBetslip = useFeatureFlag(Flag.ZEP_OBP_ENABLE_GLOBAL_BETSLIP) === true;
  const updatePrices = useValidateAndQuoteChoices();
  const updateFormerChoices = useValidateAndQuoteChoices();
  // A list apart from that of updatePrices, which may have started validating just before.
  const { validateChoices } = useValidateChoices();
  useCombineChoices(experience);

  const marks = useStateSelector((state) => describeMarks(findInterest(state, isGlobalBetslip, experience)));
  const previous = useRef<InterestedEvents>({});
  // As an effect event it sees the latest experience, though the effect depends on the marks
  // alone.
  const update = useEffectEvent(() => {
    const interestedEvents = findInterest(store.getState(), isGlobalBetslip, experience);
    const changes = getChoicesWithHwmChanges({ interestedEvents, previousInterestedEvents: previous.current });
    // The first run compares with an empty record, so it finds no changes and only stores where
    // the marks stand.
    previous.current = interestedEvents;
    const { hwmChangedChoices, statusHwmChangedChoices } = changes;
    updatePrices(hwmChangedChoices);
    // Choices whose hwm moved too have just been validated by updatePrices.
    const others = statusHwmChangedChoices.filter((id) => !hwmChangedChoices.includes(id));
    if (others.length > 0) validateChoices(others);
  });
  useEffect(() => update(), [marks]);

  /** Who comes back finds the choices of the last visit: they may have gone, and their prices are old. */
  const refresh = useEffectEvent(() => {
    const state = store.getState();
    // A missing entry counts as initial: there are no earlier choices to refresh.
    const { status = 'initial' } = getObpExperiences(state)[experienceKey] ?? {};
    if (status !== 'initial') updateFormerChoices(selectChoiceIdsFromChoices(getExperienceChoices(state)));
  });
  useEffect(() => refresh(), [experienceKey]);
}
