import type { ReactNode } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import type { RouterFacade } from '../router/routerTypes';
import type { DialogAction, DialogConfig, DialogState } from '../model/alertSlice';

export interface DialogContentContext {
  dialogDispatch: {
    actionAlert(action: DialogAction): void;
    /** Ends this dialog; once it has ended, nothing. */
    clearAlert(): void;
    removeAlertId(dialogId: string): void;
  };
  analytics: Analytics;
  router: RouterFacade;
  theme: SportsbookTheme;
  safeArea: EdgeInsets;
  state: DialogState;
  setState(state: DialogState): void;
}

/** How one content style draws its dialogs. */
export type ContentFactory = (dialog: DialogConfig) => (context: DialogContentContext) => ReactNode;

/** For a dialog of no known style. */
export const nullDialogFactory: ContentFactory = () => () => null;
