import { HostType } from '#/config/environment/hostTypes';
import type { HttpClient } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import type {
  BuilderCard,
  BuilderSubCard,
  Choices,
  EventStatuses,
  EventSwitcherAnswer,
  ExperienceAnswer,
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

/** The content of the bet builder: an event's cards, what changes of them, and whether choices still stand. */
export function chapiMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, { host: HostType.CHAPI, requiresRegion: true, withCredentials: false });
  return {
    getInitialExperience: (request: { eventId: number | string }) => post<ExperienceAnswer>('/experience', request),
    getCard: (request: CardRequest) => post<{ card?: BuilderCard; choices?: Choices }>('/card', request),
    getSubCard: (request: SubCardRequest) =>
      post<{ subCard?: BuilderSubCard; choices?: Choices }>('/sub-card', request),
    getEventsStatusDelta: (request: { eventIds: readonly (number | string)[]; previous: EventStatuses }) =>
      post<EventStatuses>('/events-status', request),
    getEventSwitcherData: () => get<EventSwitcherAnswer>('/event-switcher'),
    validateChoiceStatuses: (choiceIds: readonly string[]) => post<ChoiceStatuses>('/choices/status', { choiceIds }),
    validateChoiceStatusesCached: (choiceIds: readonly string[], highWaterMark?: number) =>
      get<ChoiceStatuses>('/choices/status', { query: { choiceIds, hwm: highWaterMark } }),
  };
}
