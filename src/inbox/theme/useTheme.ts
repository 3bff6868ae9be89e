import { useContext } from 'react';
import { AppStateContext } from '../host/AppStateContext';
import { inboxThemes } from './inboxThemes';

/** The colours of the inbox in the app that it stands in. */
export const useTheme = () => inboxThemes[useContext(AppStateContext).appName ?? 'SB-V1'];
