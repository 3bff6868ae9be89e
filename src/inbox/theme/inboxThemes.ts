import type { BackgroundColor, BorderColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { AppName } from '../host/appName';

export interface InboxTheme {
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

/** The sportsbook's own colours, light and dark. */
const sbV2Theme: InboxTheme = {
  notificationButton: 'copyDarkBackground',
  counter: { color: 'copyDarkBackground', background: 'error' },
  refreshIcon: 'copyDarkBackground',
  feedContainer: 'screen',
  cards: { background: 'content', border: 'primaryAccentLighter', title: 'heading', description: 'copy' },
  unread: 'primary',
  timeLabel: 'subCopy',
  cta: 'link',
};

export const inboxThemes: Record<AppName, InboxTheme> = {
  [AppName.SB_V1]: sbV2Theme,
  [AppName.SB_V2]: sbV2Theme,
  [AppName.QV_CASINO]: sbV2Theme,
  [AppName.PZ_CASINO]: sbV2Theme,
  [AppName.AQ_CASINO]: sbV2Theme,
  [AppName.QV_DFS]: sbV2Theme,
};
