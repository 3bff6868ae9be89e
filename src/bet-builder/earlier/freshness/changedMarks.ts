import type { ActiveExperiences } from '../../model/experiences/activeExperiences';
import type { ObpState } from '../../model/obpState';

/** How far prices and states of a game have been seen, and the choices that they are about. */
interface InterestedEvent {
  hwm?: string;
  statusHwm?: string | null;
  choiceIds: readonly string[];
}
export type InterestedEvents = Readonly<Record<string, InterestedEvent>>;

interface Interest {
  activeEvents: ActiveExperiences['events'];
  choices: ObpState['choices'];
  selectedChoices: readonly string[];
  /** Of the game on screen all choices count, of others those on the betslip. */
  currentExperienceEventId: string;
  choiceIdsFromCurrentExperience: readonly string[];
}

export function getInterestedEvents(interest: Interest): InterestedEvents {
  const { activeEvents, choices, selectedChoices, currentExperienceEventId, choiceIdsFromCurrentExperience } = interest;
  const choiceIds = new Map([[currentExperienceEventId, new Set(choiceIdsFromCurrentExperience)]]);
  for (const choiceId of selectedChoices) {
    const eventId = String(choices[choiceId]?.sportexEventId);
    choiceIds.set(eventId, (choiceIds.get(eventId) ?? new Set()).add(choiceId));
  }
  return Object.fromEntries(
    [...choiceIds].flatMap(([eventId, ids]) => {
      const event = activeEvents[eventId];
      return event ? [[eventId, { hwm: event.hwm, statusHwm: event.statusHwm, choiceIds: [...ids] }]] : [];
    }),
  );
}

/** A mark that wasn't there before hasn't moved. */
export function getChoicesWithHwmChanges({
  interestedEvents,
  previousInterestedEvents,
}: {
  interestedEvents: InterestedEvents;
  previousInterestedEvents: InterestedEvents;
}) {
  const findChoices = (mark: 'hwm' | 'statusHwm') =>
    Object.entries(interestedEvents).flatMap(([eventId, event]) => {
      const previous = previousInterestedEvents[eventId]?.[mark];
      return previous && event[mark] && previous !== event[mark] ? event.choiceIds : [];
    });
  return { hwmChangedChoices: findChoices('hwm'), statusHwmChangedChoices: findChoices('statusHwm') };
}
