import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { DataDrivenUiItem, TabRecord } from '#/pages/dataDriven/screenState/screenStateTypes';
import type { World } from '../../world/worldTypes.ts';
import { attach } from '../wire/attachments.ts';
import type { Content } from './marketItems.ts';

/** A tab as the pages name it; its content is laid out when it is asked for. */
export interface PageTab extends Pick<
  TabRecord,
  'id' | 'label' | 'icon' | 'competitionIds' | 'count' | 'eventIds' | 'metadata'
> {
  create(): Content;
}

/** Links name a tab by its label. */
export const deepLinkIdOf = ({ label }: Pick<TabRecord, 'label'>) => formatStringToSafePathComponent(label);

function withoutContent(tab: PageTab): TabRecord {
  const { create: _create, ...record } = tab;
  return { ...record, deepLinkId: deepLinkIdOf(tab) };
}

interface Row extends DataDrivenUiItem {
  content?: readonly DataDrivenUiItem[];
  /** The pills of a bar. */
  items?: readonly { id: string; content?: readonly DataDrivenUiItem[] }[];
}

/** Rows are known by what they show, never by their place: a list stands still while others come and go around them. */
function nameRows(rows: readonly Row[], place: string): DataDrivenUiItem[] {
  return rows.map((row, index) => {
    const { component, eventId, title, label, content, items } = row;
    const shown = eventId ?? title ?? label ?? index;
    const id = row.id ?? `${place}-${component}-${String(shown)}`;
    return {
      ...row,
      id,
      ...(content && { content: nameRows(content, id) }),
      ...(component === 'PillBar' && {
        items: items?.map((pill) => ({ ...pill, content: nameRows(pill.content ?? [], pill.id) })),
      }),
    };
  });
}

/** A tab with all that it shows, and what its markets belong to. */
export function fillTab(world: World, tab: PageTab, position: number): TabRecord {
  const { items, marketIds } = tab.create();
  const { markets, events, competitions, eventTypes } = attach(world, marketIds);
  return {
    ...withoutContent(tab),
    metadata: { ...tab.metadata, position },
    content: nameRows(items, tab.id),
    marketIds,
    eventIds: tab.eventIds ?? Object.keys(events).map(Number),
    eventTypeIds: Object.keys(eventTypes).map(Number),
    marketAttachmentsData: {
      events,
      competitions: competitions as NonNullable<TabRecord['marketAttachmentsData']>['competitions'],
      sportsBookMarkets: markets as NonNullable<TabRecord['marketAttachmentsData']>['sportsBookMarkets'],
    },
  };
}

/** The list of tabs; the chosen one comes whole where that is wanted. */
export function answerTabs(world: World, tabs: readonly PageTab[], tabId: string | undefined, hasContent: boolean) {
  const isAsked = (tab: PageTab) => tab.id === tabId || deepLinkIdOf(tab) === tabId;
  // Nobody sees at first a tab that may not be there for them.
  const isForAll = ({ metadata }: PageTab) => !metadata?.conditionalTabComponentToRender;
  const chosen = tabs.find(isAsked) ?? tabs.find(isForAll);
  return tabs.map((tab, index) =>
    hasContent && tab === chosen
      ? fillTab(world, tab, index)
      : { ...withoutContent(tab), metadata: { ...tab.metadata, position: index } },
  );
}
