import { useContext } from 'react';
import { AppName } from '../host/appName';
import { AppStateContext } from '../host/AppStateContext';
import { inboxThemes } from './inboxThemes';

/** The look of the inbox in the app that it stands in. */
export const useTheme = () => inboxThemes[useContext(AppStateContext).appName ?? AppName.SB_V1];
