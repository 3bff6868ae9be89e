import { HostType } from '#/config/environment/hostTypes';
import type { HttpClient } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import type { Choice } from './choiceDocuments';

/** How far each kind of news of an event has been seen. */
export interface LogicalClock {
  price?: number;
  status?: number;
  structure?: number;
}

type Choices = Readonly<Record<string, Choice>>;

export interface Experience {
  eventId: number;
  status?: string;
  rampEventId?: string;
  content?: { groups?: unknown; cards?: unknown; layout?: unknown };
  metaData?: unknown;
}

export interface BuilderCard {
  id: string;
  type?: string;
  subCards?: unknown;
}

interface CardRequest {
  highWaterMark?: LogicalClock;
  sportexEventId: number;
  /** With the options that the customer has chosen. */
  card: unknown;
}

type ChoiceStatuses = Readonly<Record<string, { status: string }>>;

/** The content of the bet builder: an event's cards, what changes of them, and whether choices still stand. */
export function chapiMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, { host: HostType.CHAPI, requiresRegion: true, withCredentials: false });
  return {
    getInitialExperience: (request: { eventId: number }) =>
      post<{ experience?: Experience; choices?: Choices; logicalClock?: LogicalClock }>('/experience', request),
    getCard: (request: CardRequest) => post<{ card?: BuilderCard; choices?: Choices }>('/card', request),
    getSubCard: (request: CardRequest) => post<{ subCard?: { id: string }; choices?: Choices }>('/sub-card', request),
    getEventsStatusDelta: (request: { eventIds: readonly number[]; previous: unknown }) =>
      post<Readonly<Record<string, { status?: string; logicalClock?: LogicalClock }>>>('/events-status', request),
    getEventSwitcherData: () =>
      get<{ competitions?: unknown; events?: unknown; firstEvent?: unknown }>('/event-switcher'),
    validateChoiceStatuses: (choiceIds: readonly string[]) => post<ChoiceStatuses>('/choices/status', { choiceIds }),
    validateChoiceStatusesCached: (choiceIds: readonly string[], highWaterMark?: number) =>
      get<ChoiceStatuses>('/choices/status', { query: { choiceIds, hwm: highWaterMark } }),
  };
}
