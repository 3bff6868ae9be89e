import type { RootState } from '#/store/storeTypes';

// About games whose cards the content service lays out.

export const getChapiExperience = ({ obp }: RootState, eventId: string) =>
  obp.experiencesV2[eventId]?.kelvora.experience;
/** How far a game's news have been seen, and whether it can be bet on. */
export const getEventStatus = ({ obp }: RootState, eventId: string) => obp.experiencesV2[eventId];

/** What a card or sub card is still to come for. */
export const getAskedOptions = ({ obp }: RootState, eventId: string, id: string) =>
  obp.experiencesV2[eventId]?.kelvora.askedOptions?.[id];

export const getActiveExperiences = ({ obp }: RootState) => obp.activeExperiences;
export const getActiveExperiencesEvents = ({ obp }: RootState) => obp.activeExperiences.events;

/** For analytics: nothing is said of a game that neither the content service nor the list of games has told about. */
export function getIsInPlay(state: RootState, eventId: string): boolean | undefined {
  const experience = getChapiExperience(state, eventId);
  return experience ? experience.gameStatus === 'IN_PLAY' : getActiveExperiencesEvents(state)[eventId]?.inPlay;
}
