export interface EventMarkup {
  eventId: string | number;
  name: string;
  openDate?: string;
  /** Away side first. */
  competitors?: readonly { name: string; homeOrAway?: string }[];
}

/** The events of a page as structured data, safe inside a script element. */
export function schemaMarkupOf(events: EventMarkup | readonly EventMarkup[] | undefined): string | undefined {
  const list = [events ?? []].flat() as EventMarkup[];
  if (list.length === 0) return undefined;
  const markup = list.map(({ name, openDate, competitors = [] }) => ({
    '@context': 'https://schema.org',
    '@type': 'SportsEvent',
    name,
    startDate: openDate,
    competitor: competitors
      .filter(({ name: team }) => team)
      .map((team) => ({ '@type': 'SportsTeam', name: team.name })),
  }));
  return JSON.stringify(markup).replaceAll('<', '\\u003c');
}
