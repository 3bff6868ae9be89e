import type { BackgroundColor, BorderColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { AppName } from '../host/appName';

export interface InboxTheme {
  /** Without it, the sportsbook's own. */
  fontFamily?: { regular: string; bold: string };
  notificationButton: TextColor;
  counter: { color: TextColor; background: BackgroundColor };
  refreshIcon: TextColor;
  feedContainer: BackgroundColor;
  cards: { background: BackgroundColor; border: BorderColor; title: TextColor; description: TextColor };
  /** The strip on a card that is new to the customer. */
  unread: BackgroundColor;
  timeLabel: TextColor;
  cta: TextColor;
}

const proximaNova = { regular: 'ProximaNova-Regular', bold: 'ProximaNova-Bold' };
const white = '#FFFFFF';
const red = '#DB3F3F';

/** The sportsbook's own colours, light and dark. */
const sbV2Theme: InboxTheme = {
  notificationButton: 'copyDarkBackground',
  counter: { color: 'copyDarkBackground', background: 'error' },
  refreshIcon: 'copyDarkBackground',
  feedContainer: 'screen',
  cards: { background: 'content', border: 'default', title: 'heading', description: 'copy' },
  unread: 'primary',
  timeLabel: 'subCopy',
  cta: 'link',
};

/** The maker's other apps are light, or dark, throughout. */
const qvCasinoTheme: InboxTheme = {
  fontFamily: proximaNova,
  notificationButton: white,
  counter: { color: white, background: red },
  refreshIcon: white,
  feedContainer: '#F5F8FC',
  cards: { background: white, border: '#CFD6DB', title: '#1F375B', description: '#445058' },
  unread: '#1493FF',
  timeLabel: '#818E95',
  cta: '#1493FF',
};

export const inboxThemes: Readonly<Record<AppName, InboxTheme>> = {
  [AppName.SB_V1]: { ...qvCasinoTheme, notificationButton: '#1493FF' },
  [AppName.SB_V2]: sbV2Theme,
  [AppName.QV_CASINO]: qvCasinoTheme,
  [AppName.QV_DFS]: { ...qvCasinoTheme, fontFamily: { ...proximaNova, regular: 'ProximaNova, Arial' } },
  [AppName.PZ_CASINO]: {
    fontFamily: { regular: 'Gotham-Light', bold: 'Gotham-Bold' },
    notificationButton: '#0099FF',
    counter: { color: white, background: '#EF4853' },
    refreshIcon: white,
    feedContainer: '#161822',
    cards: { background: '#161822', border: '#A8248D', title: white, description: white },
    unread: '#A8248D',
    timeLabel: '#77909D',
    cta: '#0099FF',
  },
  [AppName.AQ_CASINO]: {
    fontFamily: proximaNova,
    notificationButton: white,
    counter: { color: white, background: red },
    refreshIcon: white,
    feedContainer: '#013C67',
    cards: { background: white, border: '#CFD6DB', title: '#1F375B', description: '#000000' },
    unread: '#C94E08',
    timeLabel: '#818E95',
    cta: '#007BFF',
  },
};
