import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { MaintenanceMode, SiteData } from '#/config/staticConfig/siteDataTypes';
import { type EventTypes, type ProcessedEventType, processEventTypes } from './eventTypes';
import { type LinkDetails, type LinkTable, LinkType } from './linkTypes';
import type { EventType } from './stateJson';

export const SideBarRowType = {
  QUICKLINK: 'QUICKLINK',
  QUICKLINK_SPORT: 'QUICKLINK_SPORT',
  HEADER: 'HEADER',
  SPACE: 'SPACE',
  SEPARATOR: 'SEPARATOR',
  BANNER_IMAGE: 'BANNER_IMAGE',
} as const;

export interface SportRow {
  rowType: typeof SideBarRowType.QUICKLINK_SPORT;
  eventType: ProcessedEventType;
  key: string;
  parentSection: string;
}

export interface StaticState extends SiteData {
  /** By id and by slug. */
  eventTypes: EventTypes;
  AZ_BETTING: (number | string)[];
  POPULAR_BETTING: LinkDetails[];
  QUICK_LINKS: LinkDetails[];
  links: LinkTable;
  allSportsItems: SportRow[];
}

export const INITIAL_STATE: StaticState = {
  eventTypes: {},
  AZ_BETTING: [],
  POPULAR_BETTING: [],
  QUICK_LINKS: [],
  teaserCompetitions: {},
  links: {},
  dataLoading: true,
  networkError: false,
  allSportsItems: [],
  obpMapping: { supportedRouteTabs: {} },
  states: {},
  maintenance: { maintenanceMode: false, casinoEnabled: false },
  multiProductHeader: [],
};

/** The answer with the site's navigation data; a service may leave members out, or write null for them. */
export interface ApplicationContext {
  eventTypes?: Record<string, EventType> | null;
  AZ_BETTING?: (number | string)[] | null;
  POPULAR_BETTING?: LinkDetails[] | null;
  QUICK_LINKS?: LinkDetails[] | null;
  OBP_CONTEXT?: Partial<StaticState['obpMapping']>;
  TEASER_COMPS?: StaticState['teaserCompetitions'];
  multiProductHeader?: StaticState['multiProductHeader'];
}

/** Quick links that take the place of built-in help links, by their title. */
const CMS_LINKS_CONFIG: Readonly<Record<string, LinkType>> = {
  'Betting Guide': LinkType.BettingGuide,
  'Terms and Conditions': LinkType.TermsAndConditions,
  'Responsible Gaming': LinkType.ResponsibleGaming,
  Support: LinkType.Support,
};

export function generateCMSLinks({ links }: Pick<StaticState, 'links'>, quickLinks: readonly LinkDetails[]): LinkTable {
  const replaced = quickLinks.flatMap((linkDetails) => {
    const type = CMS_LINKS_CONFIG[linkDetails.linkIdentifier?.options?.title ?? ''];
    return type ? [[type, [{ linkDetails, default: true }]] as const] : [];
  });
  return { ...links, ...Object.fromEntries(replaced) };
}

/** By name in character order, as the list has always stood. */
function createSportRows(ids: readonly (number | string)[], eventTypes: EventTypes): SportRow[] {
  const parentSection = QVLocalisedString('sidebar.allSports.title').toLowerCase();
  return ids
    .flatMap((id) => eventTypes[id] ?? [])
    .sort((first, second) => (first.mappedName < second.mappedName ? -1 : 1))
    .map((eventType) => ({
      rowType: SideBarRowType.QUICKLINK_SPORT,
      eventType,
      key: `allsport-${eventType.eventTypeId}`,
      parentSection,
    }));
}

const staticSlice = createSlice({
  name: 'staticState',
  initialState: INITIAL_STATE,
  reducers: {
    reduceNavDataSuccess: (draft, { payload: context }: PayloadAction<ApplicationContext>): StaticState => {
      // What is frozen here is never looked into again: a draft inside would be dead at the next answer.
      const state = original(draft) as StaticState;
      const eventTypes = Object.freeze({ ...state.eventTypes, ...processEventTypes(context.eventTypes ?? {}) });
      const AZ_BETTING = context.AZ_BETTING ?? [];
      const QUICK_LINKS = context.QUICK_LINKS ?? [];
      return {
        ...state,
        eventTypes,
        dataLoading: false,
        networkError: false,
        AZ_BETTING,
        POPULAR_BETTING: context.POPULAR_BETTING ?? [],
        QUICK_LINKS,
        allSportsItems: createSportRows(AZ_BETTING, eventTypes),
        obpMapping: { ...INITIAL_STATE.obpMapping, ...context.OBP_CONTEXT },
        teaserCompetitions: context.TEASER_COMPS ?? {},
        multiProductHeader: context.multiProductHeader ?? [],
        links: generateCMSLinks(state, QUICK_LINKS),
      };
    },
    /** Who can't do without it has it asked for at once. */
    askForNavData: (state) => {
      state.dataLoading = true;
    },
    reduceNavDataError: (state) => {
      state.dataLoading = false;
      state.networkError = true;
    },
    receiveSportsbookStates: (state, { payload }: PayloadAction<StaticState['states'] | undefined>) => ({
      ...(state as StaticState),
      states: payload ?? {},
    }),
    receiveMaintenanceModeOn: (state, { payload }: PayloadAction<MaintenanceMode>) => {
      state.maintenance = payload;
    },
    receiveMaintenanceModeOff: (state) => {
      state.maintenance.maintenanceMode = false;
      state.maintenance.casinoEnabled = false;
    },
  },
});

export const staticActions = staticSlice.actions;
export const staticReducer = staticSlice.reducer;
