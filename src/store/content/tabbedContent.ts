export interface TabRecord {
  id: string;
  title: string;
  cards?: { id: string }[];
  /** Shown beside the title. */
  counter?: number;
}

/** Content behind tabs, in the one shape that every tab bar reads. */
export interface TabbedContent {
  tabs: { routeName: string; tabRecords: TabRecord[] };
  selectedTab: string;
  defaultTab: string;
}
