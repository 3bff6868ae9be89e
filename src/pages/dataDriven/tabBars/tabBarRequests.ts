import type { Dependencies } from '#/app/dependencies';
import type { HostType } from '#/config/environment/hostTypes';
import type { Needs } from '#/services/documents/needs';
import { findSelectedItem } from '../screenState/findSelectedItem';
import { ContentRoutes } from '../screenState/pageVocabulary';
import type { DataDrivenUiItem, RestrictionContext, TabBarResponse, TabRecord } from '../screenState/screenStateTypes';

type GetDataDrivenContent = Pick<
  Dependencies['methods'][typeof HostType.GATEWAY_BASE_URL]['getDataDrivenContent'],
  'fetch'
>;

export interface TabBarSource {
  getDataDrivenContent: GetDataDrivenContent;
  endpoint?: string;
  tabBarId?: string;
  personalizationToken?: string;
  isInPlay?: boolean;
  /** Rewards shown among the content get to know what the selected tab is about. */
  shouldEnrichTabBarResponseWithContextualRewardAnnotation?: boolean;
}

const tabNeeds: Needs<TabRecord> = { id: 'any', label: 'any' };
export const tabBarNeeds: Needs<TabBarResponse> = { tabs: [tabNeeds] };

/** A request never throws here: a failure is a result, too. */
export type TabBarResult =
  | { listOfTabsFromResponse: TabBarResponse; isError?: false }
  | { listOfTabsFromResponse: string; isError: true };

const detailsRoutes: Readonly<Record<string, ContentRoutes | undefined>> = {
  [ContentRoutes.PASS_THE_LEG_TAB_BAR]: ContentRoutes.PASS_THE_LEG_TAB_DETAILS,
  [ContentRoutes.LIVENOW_TAB_BAR]: ContentRoutes.LIVENOW_TAB_DETAILS,
  [ContentRoutes.CUSTOM_CMS_PAGE_TAB_BAR]: ContentRoutes.CUSTOM_CMS_PAGE_TAB_DETAILS,
  [ContentRoutes.SPORT_PAGE_TOP_LEVEL_TAB_BAR]: ContentRoutes.SPORT_PAGE_TAB_DETAILS,
};
/** Several bars of these pages share one address. */
const routesWithBarId: readonly (string | undefined)[] = [
  ContentRoutes.PASS_THE_LEG_TAB_BAR,
  ContentRoutes.CUSTOM_CMS_PAGE_TAB_BAR,
];

interface Definition extends DataDrivenUiItem {
  items?: readonly DataDrivenUiItem[];
  tabs?: readonly DataDrivenUiItem[];
  content?: readonly DataDrivenUiItem[];
}

/** Tells the rewards within the definition which events, markets and competitions they stand beside. */
export function getRewardAnnotationEnrichedServiceComponent<Item extends DataDrivenUiItem>(
  definition: Item,
  context: RestrictionContext,
): Item {
  const { component, items = [], tabs = [], content = [] } = definition as Definition;
  const enrich = (inner: readonly DataDrivenUiItem[]) =>
    inner.map((item) => getRewardAnnotationEnrichedServiceComponent(item, context));
  const { eventIds = [], marketIds = [], eventTypeIds = [], competitionIds = [] } = context;
  switch (component) {
    case 'PillBar':
      // Pills carry no component name: what they show lies in their content.
      return { ...definition, items: items.map((pill) => enrichContent(pill, enrich)) };
    case 'FilteredContent':
      return {
        ...definition,
        restrictionContext: { eventIds, marketIds, eventTypeIds, competitionIds },
        content: enrich(content),
      };
    case 'TabBar':
      return { ...definition, tabs: tabs.map((tab) => enrichContent(tab, enrich)) };
    case 'Tab':
      return enrichContent(definition, enrich);
    default:
      return definition;
  }
}

function enrichContent<Holder extends object>(
  holder: Holder,
  enrich: (content: readonly DataDrivenUiItem[]) => DataDrivenUiItem[],
): Holder {
  const { content } = holder as Pick<Definition, 'content'>;
  return content ? { ...holder, content: enrich(content) } : holder;
}

const enrichTab = (tab: TabRecord, context: RestrictionContext): TabRecord =>
  enrichContent(tab, (content) => content.map((item) => getRewardAnnotationEnrichedServiceComponent(item, context)));

function enrichTabBar(response: TabBarResponse, tabId: string | undefined): TabBarResponse {
  const { tabs } = response;
  const { selectedItem: context } = findSelectedItem(tabs, tabId);
  return context ? { ...response, tabs: tabs.map((tab) => enrichTab(tab, context)) } : response;
}

/** The list of tabs, with the content of the selected one unless that is declined. */
export async function getTabBarContent(
  source: TabBarSource & { tabId?: string; includeSelectedTabContent?: boolean },
): Promise<TabBarResult> {
  const { getDataDrivenContent, endpoint = ContentRoutes.TABS, tabBarId, personalizationToken, tabId } = source;
  try {
    const query = {
      isInPlay: source.isInPlay,
      tabId: tabId || undefined,
      includeSelectedTabContent: source.includeSelectedTabContent,
      tabBarId: routesWithBarId.includes(endpoint) ? tabBarId || undefined : undefined,
    };
    const request = getDataDrivenContent.fetch<TabBarResponse>(endpoint, personalizationToken, query, tabBarNeeds);
    const response = await request.promise;
    const isEnriched = source.shouldEnrichTabBarResponseWithContextualRewardAnnotation;
    return { listOfTabsFromResponse: isEnriched ? enrichTabBar(response, tabId) : response };
  } catch (error) {
    return { listOfTabsFromResponse: error instanceof Error ? error.message : 'The request failed.', isError: true };
  }
}

/** One tab whole; nothing when it can't be had. */
export async function getTabDetails(
  { getDataDrivenContent, endpoint = '', ...source }: TabBarSource,
  { id, competitionIds, type }: Pick<TabRecord, 'id' | 'competitionIds' | 'type'>,
  includeMarketPrices = false,
): Promise<TabRecord | undefined> {
  const route = detailsRoutes[endpoint] ?? ContentRoutes.TAB_DETAILS;
  try {
    const query = {
      tabId: id,
      competitionIds: (Array.isArray(competitionIds) && competitionIds.join(',')) || undefined,
      tabType: type || undefined,
      includeMarketPrices: includeMarketPrices ? 'true' : undefined,
    };
    const tab = await getDataDrivenContent.fetch<TabRecord>(route, undefined, query, tabNeeds).promise;
    return source.shouldEnrichTabBarResponseWithContextualRewardAnnotation ? enrichTab(tab, tab) : tab;
  } catch {
    return undefined;
  }
}
