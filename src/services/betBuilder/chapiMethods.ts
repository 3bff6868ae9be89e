import { HostType } from '#/config/environment/hostTypes';
import type { Needs } from '../documents/needs';
import type { HttpClient } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import type {
  BuilderCard,
  BuilderSubCard,
  Choices,
  EventStatuses,
  EventSwitcherAnswer,
  Experience,
  ExperienceAnswer,
  ExperienceMeta,
  LogicalClock,
  SelectedOptions,
} from './experienceDocuments';

interface OptionsRequest<Card> {
  highWaterMark?: LogicalClock;
  sportexEventId: number;
  /** With the options that the customer has chosen. */
  card: Card;
}

type CardRequest = OptionsRequest<{ id: string; type?: string; selectedOptions?: SelectedOptions }>;
type SubCardRequest = OptionsRequest<{ id: string; subCard: { id: string; selectedOptions?: SelectedOptions } }>;
type ChoiceStatuses = Readonly<Record<string, { status: string }>>;
const choiceStatuses: Needs<ChoiceStatuses> = { '*': { status: 'any' } };

const subCard: Needs<BuilderSubCard> = { id: 'any' };
const card: Needs<BuilderCard> = { id: 'any', 'subCards?': { '*': subCard } };
const content: Needs<NonNullable<Experience['content']>> = {
  'cards?': { '*': card },
  'groups?': { '*': { id: 'any', type: 'any', cards: [] } },
  'layout?': { displayOrder: [] },
};
const metaData: Needs<ExperienceMeta> = {
  options: {
    periods: { '*': { id: 'any', description: 'any' } },
    participants: {
      players: { '*': { id: 'any', description: 'any', teamId: 'any' } },
      teams: { '*': { id: 'any', description: 'any', abbr: 'any' } },
    },
  },
};

/** The builder knows games and cards by texts. */
const keptTexts = ['eventId', 'eventIds', 'displayOrder'];

/** The content of the bet builder: an event's cards, what changes of them, and whether choices still stand. */
export function chapiMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, {
    host: HostType.CHAPI,
    requiresRegion: true,
    withCredentials: false,
    onlyAsks: true,
  });
  return {
    getInitialExperience: (request: { eventId: number | string }) =>
      post<ExperienceAnswer>('/experience', request, {
        needs: { experience: { eventId: 'any', 'content?': content, 'metaData?': metaData } },
        keptTexts,
      }),
    getCard: (request: CardRequest) =>
      post<{ card: BuilderCard; choices?: Choices }>('/card', request, { needs: { card } }),
    getSubCard: (request: SubCardRequest) =>
      post<{ subCard: BuilderSubCard; choices?: Choices }>('/sub-card', request, { needs: { subCard } }),
    getEventsStatusDelta: (request: { eventIds: readonly (number | string)[]; previous: EventStatuses }) =>
      post<EventStatuses>('/events-status', request, { needs: { '*': {} } }),
    getEventSwitcherData: () =>
      get<EventSwitcherAnswer>('/event-switcher', {
        needs: {
          competitions: { '*': { competitionId: 'any', competitionName: 'any', eventIds: [] } },
          events: { '*': { id: 'any', competitionId: 'any', eventNameAbbr: 'any', startTime: 'any' } },
        },
        keptTexts,
      }),
    validateChoiceStatuses: (choiceIds: readonly string[]) =>
      post<ChoiceStatuses>('/choices/status', { choiceIds }, { needs: choiceStatuses }),
    validateChoiceStatusesCached: (choiceIds: readonly string[], highWaterMark?: number) =>
      get<ChoiceStatuses>('/choices/status', { needs: choiceStatuses, query: { choiceIds, hwm: highWaterMark } }),
  };
}
