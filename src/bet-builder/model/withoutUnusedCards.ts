import { keepRecords } from '#/store/core/keepRecords';
import { getEventIdOfExperience } from './bets/betIds';
import type { EventExperience } from './experiences/experienceReducers';
import type { ObpState } from './obpState';

/** Names and times stand beside the selections of a game. */
const withoutCards = ({ kelvora, ...event }: EventExperience): EventExperience => ({
  ...event,
  kelvora: {
    ...kelvora,
    experience: kelvora.experience && { ...kelvora.experience, content: undefined, metaData: undefined },
    askedOptions: undefined,
  },
});

const getGameOf = ({ choices }: ObpState, choiceId: string) => String(choices[choiceId]?.sportexEventId);

/** The games that the customer has selections of. */
export const findSelectedGames = (obp: ObpState): Set<string> =>
  new Set(
    Object.values(obp.selectedChoices)
      .flat()
      .map((choiceId) => getGameOf(obp, choiceId)),
  );

/**
 * A game has hundreds of choices. Where none of these pages shows it, only the selected ones are left: who opens it again
 * gets its cards anew.
 */
export function withoutUnusedCards(obp: ObpState, openGames: readonly string[]): ObpState {
  const isOpen = (eventId: string) => openGames.includes(eventId);
  const selectedGames = findSelectedGames(obp);
  const selected = new Set(Object.values(obp.selectedChoices).flat());
  const isChoiceKept = (choiceId: string) => selected.has(choiceId) || isOpen(getGameOf(obp, choiceId));
  const known = keepRecords(obp.experiencesV2, (eventId) => isOpen(eventId) || selectedGames.has(eventId));
  return {
    ...obp,
    choices: keepRecords(obp.choices, isChoiceKept),
    prices: keepRecords(obp.prices, isChoiceKept),
    experiences: keepRecords(obp.experiences, (key) => isOpen(getEventIdOfExperience(key))),
    experiencesV2: Object.fromEntries(
      Object.entries(known).map(([eventId, event]) => [eventId, isOpen(eventId) ? event : withoutCards(event)]),
    ),
  };
}
