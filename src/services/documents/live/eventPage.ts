import type { Attachments, TabsLayout } from '../pages/pageDocuments';
import type { LiveTeam } from './teams';

/** All that an event's page shows at first. */
export interface EventPageDocument {
  eventInfo: {
    eventId?: number;
    eventTypeId?: number;
    competitionId?: number;
    /** The league's code, such as "NFL". */
    comp?: string;
    /** The pill that is open, such as "odds". */
    selectedPill?: string;
  };
  content: {
    odds: Pick<TabsLayout, 'defaultTab' | 'tabs' | 'tabsDisplayOrder' | 'cards' | 'marketBlurbs' | 'page'>;
    homeTeam?: LiveTeam;
    awayTeam?: LiveTeam;
    openDate?: string;
    boxScore?: { isAvailable?: boolean };
    playByPlay?: { isAvailable?: boolean };
  };
  attachments?: Omit<Attachments, 'upcomingRaces'>;
  /** The entry "PILLS" holds the page's pills. */
  layoutConfig?: { type: string; data?: EventPagePill[] }[];
}

export interface EventPagePill {
  /** Such as "odds" or "box-score". */
  id: string;
  title: string;
  showLoggedOut: boolean;
  showPreLive: boolean;
  nNotifications?: number;
}
