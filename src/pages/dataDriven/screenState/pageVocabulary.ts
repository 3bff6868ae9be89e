// Names that the page documents, their requests and the screens share.

/** Whole pages of the gateway. */
export const PageContentRoutes = {
  HOMEPAGE: '/homepage',
  EVENTPAGE: '/eventpage',
  LIVENOW: '/livenow',
  SPORTPAGE: '/page/sport',
  PASS_THE_LEG: '/page/passTheLeg',
  CUSTOM_CMS_PAGE: '/page/competition',
} as const;
export type PageContentRoutes = (typeof PageContentRoutes)[keyof typeof PageContentRoutes];

/** Its tab bars and single tabs. */
export const ContentRoutes = {
  TABS: '/homepage/tabs',
  TAB_DETAILS: '/homepage/tabDetails',
  SPORT_PAGE_TOP_LEVEL_TAB_BAR: '/page/sport/tabBar',
  SPORT_PAGE_TAB_DETAILS: '/page/sport/tabDetails',
  PASS_THE_LEG_TAB_BAR: '/page/passTheLeg/tabBar',
  PASS_THE_LEG_TAB_DETAILS: '/page/passTheLeg/tabDetails',
  LIVENOW_TAB_BAR: '/livenow/tabs',
  LIVENOW_TAB_DETAILS: '/livenow/tabDetails',
  CUSTOM_CMS_PAGE_TAB_BAR: '/page/competition/tabBar',
  CUSTOM_CMS_PAGE_TAB_DETAILS: '/page/competition/tabDetails',
} as const;
export type ContentRoutes = (typeof ContentRoutes)[keyof typeof ContentRoutes];

/** Pages as analytics knows them. */
export const PageName = { HOME: 'Home', EVENT: 'Event', SPORT: 'Sport' } as const;
export type PageName = (typeof PageName)[keyof typeof PageName];

/** Mark the content of a control: it follows its control in the list and is replaced as one run. */
export const DataDrivenUiControlledContent = {
  TAB_CONTROLLED: 'tabControlled',
  PILL_CONTROLLED: 'pillControlled',
  COLLAPSIBLE_CONTROLLED: 'collapsibleControlled',
} as const;
export type DataDrivenUiControlledContent =
  (typeof DataDrivenUiControlledContent)[keyof typeof DataDrivenUiControlledContent];

/** Under which a screen's components keep what they share in the store. */
export const ComponentKeys = {
  PILL_BAR: 'pillBar',
  TAB_BAR: 'tabBar',
  FILTERS: 'filters',
  DDUI_MODAL: 'dduiModal',
  COLLAPSIBLE: 'collapsible',
  DDUI_BOTTOM_SHEET: 'dduiBottomSheet',
} as const;
export type ComponentKeys = (typeof ComponentKeys)[keyof typeof ComponentKeys];

/** Components that the changes of a list look for. */
export const ComponentNames = {
  PILL_BAR: 'PillBar',
  TAB_BAR: 'TabBar',
  SIMPLE_TAB_BAR: 'SimpleTabBar',
  PARLAY_CAROUSEL_UNDER_TABS: 'ParlayCarouselUnderTabs',
  POP_NAV: 'PopNav',
  COLLAPSIBLE: 'Collapsible',
  SINGLE_COLLAPSIBLE: 'SingleCollapsible',
  BANNER: 'Banner',
  ANNOUNCEMENT: 'Announcement',
} as const;
export type ComponentNames = (typeof ComponentNames)[keyof typeof ComponentNames];

export const DataDrivenUiBottomSheetType = { REWARDS: 'rewards' } as const;
export type DataDrivenUiBottomSheetType =
  (typeof DataDrivenUiBottomSheetType)[keyof typeof DataDrivenUiBottomSheetType];

export const DataDrivenUiModalType = {
  MARKET_INFO: 'marketInfo',
  FULL_MARKET_LAYOUT: 'fullMarketLayout',
  GRID_MODAL: 'gridModal',
} as const;
export type DataDrivenUiModalType = (typeof DataDrivenUiModalType)[keyof typeof DataDrivenUiModalType];

export const DDUI_PAGES = {
  HOMEPAGE: 'HOMEPAGE',
  EVENTPAGE: 'EVENTPAGE',
  SPORTPAGE: 'SPORTPAGE',
  PASS_THE_LEG: 'PASS_THE_LEG',
  LIVENOW: 'LIVENOW',
  COMPETITION: 'COMPETITION',
} as const;
export type DDUI_PAGES = (typeof DDUI_PAGES)[keyof typeof DDUI_PAGES];
