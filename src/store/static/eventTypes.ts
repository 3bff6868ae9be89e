import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { EventType } from './stateJson';

/** A sport as the app shows it, found by its id and by its slug. */
export interface ProcessedEventType extends EventType {
  mappedName: string;
  slug: string;
}
export type EventTypes = Readonly<Record<string, ProcessedEventType | undefined>>;

const shownNames: Record<string, string> = {
  'American Football': 'Football',
  'Ice Hockey': 'Hockey',
  Hockey: 'Field Hockey',
};

/** What customers here call the sport that the services name. */
export function mapSportName(name: string): string {
  return shownNames[name] ?? name;
}

export function processEventTypes(eventTypes: Readonly<Record<string, EventType>>): EventTypes {
  const processed: Record<string, ProcessedEventType> = {};
  for (const [id, eventType] of Object.entries(eventTypes)) {
    // One sport that nobody could find must not cost the others.
    if (!eventType.name) continue;
    const mappedName = mapSportName(eventType.name);
    const slug = formatStringToSafePathComponent(mappedName);
    processed[id] = { ...eventType, mappedName, slug };
    processed[slug] = { ...processed[id] };
  }
  return Object.freeze(processed);
}
