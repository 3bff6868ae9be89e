export interface TabRecord {
  id: string;
  title: string;
  cards?: { id: string }[];
  /** Shown beside the title. */
  counter?: number;
  /** The event whose visualisation the tab of a custom page shows. */
  dataVizEventId?: number | string;
  /** The record of its text for search engines. */
  seo?: string;
}

/** Content behind tabs, in the one shape that every tab bar reads. */
export interface TabbedContent {
  tabs: { routeName: string; tabRecords: TabRecord[] };
  selectedTab: string;
  defaultTab: string;
}

const InPlayRawTabTitle = 'LIVE';

/** The service calls the live tab by its raw name. */
export const mapTabTitleToLiveIfInPlay = (title: string) =>
  title === InPlayRawTabTitle ? QVLocalisedString('tabs.live.title') : title;
