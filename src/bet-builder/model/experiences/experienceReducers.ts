import type { PayloadAction } from '@reduxjs/toolkit';
import {
  type Choices,
  type EventStatuses,
  type Experience,
  type LogicalClock,
  type SelectedOptions,
  Status,
} from '#/services/betBuilder/experienceDocuments';
import type { ObpState } from '../obpState';
import { transformActiveExperiencesResponse } from './activeExperiences';

type Freshness = 'fresh' | 'stale';

/** The builder of one game, as the content service lays it out. */
export interface EventExperience {
  /** How far prices, states and structure have been seen. */
  logicalClock?: LogicalClock;
  status?: Status;
  kelvora: {
    /** What has to be asked for again. */
    state: Record<keyof LogicalClock, Freshness>;
    /** Without `content` as long as only the customer's selections are known of the game. */
    experience?: Experience;
    cardGroups: Record<string, { selectedPill?: string }>;
    /** By the id of a card or sub card: what the customer has chosen there since it last came. */
    askedOptions?: Record<string, SelectedOptions>;
  };
}

type CardGroups = EventExperience['kelvora']['cardGroups'];

/** Each group opens with its first card. The one that the customer has chosen stays for as long as it is offered. */
const getSelectedPills = ({ content }: Experience, former: CardGroups = {}): CardGroups =>
  Object.fromEntries(
    Object.values(content?.groups ?? {}).map(({ id, cards = [] }) => {
      const chosen = cards.find((cardId) => cardId === former[id]?.selectedPill);
      return [id, { selectedPill: chosen ?? cards[0] }];
    }),
  );

export const experienceReducers = {
  setInitialChapiExperience(
    state: ObpState,
    { payload }: PayloadAction<{ experience: Experience; choices?: Choices; logicalClock?: LogicalClock }>,
  ) {
    const { experience, choices, logicalClock } = payload;
    Object.assign(state.choices, choices);
    const known = state.experiencesV2[experience.eventId];
    if (known?.kelvora.experience?.content?.layout) {
      known.status ??= experience.status;
      known.logicalClock ??= logicalClock;
      return;
    }
    state.experiencesV2[experience.eventId] = {
      // What has become of the customer's selections since is still to be asked.
      logicalClock: known?.logicalClock ?? logicalClock,
      status: known?.status ?? Status.Active,
      kelvora: {
        // Without a price yet, all choices are quoted at once.
        state: { price: 'stale', status: 'fresh', structure: 'fresh' },
        experience: { ...experience, content: experience.content ?? {} },
        cardGroups: getSelectedPills(experience, known?.kelvora.cardGroups),
      },
    };
  },
  setExperienceState(
    state: ObpState,
    { payload }: PayloadAction<{ eventId: string; state: Partial<EventExperience['kelvora']['state']> }>,
  ) {
    const known = state.experiencesV2[payload.eventId];
    if (known) Object.assign(known.kelvora.state, payload.state);
  },
  setExperienceStateStaleValues(state: ObpState, { payload }: PayloadAction<EventStatuses>) {
    for (const [eventId, { logicalClock = {}, status }] of Object.entries(payload)) {
      const freshness = state.experiencesV2[eventId]?.kelvora.state;
      if (!freshness) continue;
      for (const kind of ['price', 'status', 'structure'] as const) if (kind in logicalClock) freshness[kind] = 'stale';
      if (status) freshness.status = 'stale';
    }
  },
  setLogicalClock(
    state: ObpState,
    { payload }: PayloadAction<{ eventId: string; logicalClock?: LogicalClock; status?: Status }>,
  ) {
    const known = state.experiencesV2[payload.eventId];
    if (!known) return;
    if (payload.logicalClock) known.logicalClock = { ...known.logicalClock, ...payload.logicalClock };
    if (payload.status) known.status = payload.status;
  },
  /** What couldn't be learned of these choices' states is news again when their games are looked at next. */
  forgetStatusClock(state: ObpState, { payload: choiceIds }: PayloadAction<readonly string[]>) {
    for (const choiceId of choiceIds) {
      const known = state.experiencesV2[String(state.choices[choiceId]?.sportexEventId)];
      delete known?.logicalClock?.status;
    }
  },
  /** Cards stay: those that are new come one by one. */
  setNewChapiStructure(
    state: ObpState,
    { payload: { structureResponse, eventId } }: PayloadAction<{ structureResponse: Experience; eventId: string }>,
  ) {
    const known = state.experiencesV2[eventId];
    if (!known) return;
    const former = known.kelvora.experience;
    if (!former?.content) {
      known.kelvora.experience = { ...structureResponse, content: undefined, metaData: undefined };
      return;
    }
    const { content, metaData } = structureResponse;
    const formerOptions = former.metaData?.options;
    const participants = {
      players: { ...formerOptions?.participants.players, ...metaData?.options.participants.players },
      teams: { ...formerOptions?.participants.teams, ...metaData?.options.participants.teams },
    };
    known.kelvora.experience = {
      ...former,
      ...structureResponse,
      // What an answer says nothing of stays.
      content: {
        ...former.content,
        groups: content?.groups ?? former.content.groups,
        layout: content?.layout ?? former.content.layout,
      },
      metaData: {
        ...former.metaData,
        ...metaData,
        options: {
          ...formerOptions,
          ...metaData?.options,
          periods: { ...formerOptions?.periods, ...metaData?.options.periods },
          participants,
        },
      },
    };
    known.kelvora.cardGroups = getSelectedPills(known.kelvora.experience, known.kelvora.cardGroups);
  },
  setSelectedCardGroupPillV2(
    state: ObpState,
    { payload: { eventId, pillId, groupId } }: PayloadAction<{ eventId: string; pillId: string; groupId: string }>,
  ) {
    const known = state.experiencesV2[eventId];
    if (known) known.kelvora.cardGroups[groupId] = { selectedPill: pillId };
  },
  /** A game that is listed no longer is closed. */
  setActiveExperiences(state: ObpState, { payload }: PayloadAction<unknown>) {
    const next = transformActiveExperiencesResponse(payload);
    const gone = Object.entries(state.activeExperiences.events).map(
      ([eventId, event]) => [eventId, { ...event, status: Status.Closed }] as const,
    );
    state.activeExperiences = { ...next, events: { ...Object.fromEntries(gone), ...next.events } };
  },
};
