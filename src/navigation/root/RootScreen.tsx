/*
 * Places the stack navigator inside the platform's frame, with the app state listener and the
 * alert beside that frame, not in it.
 */
import { Fragment } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { AppStateListener } from '../appState/AppStateListener';
import { Alert } from '../dialogs/Alert';
import { MainStackNavigator } from '../stacks/MainStackNavigator';
import { WebFrame } from '../webFrame/WebFrame';

/**
 * Settled once, when the module loads; outside the web a `Fragment` adds no element around the
 * navigator.
 */
const Frame = isWeb ? WebFrame : Fragment;

export function RootScreen() {
  return (
    <>
      <AppStateListener />
      <Frame>
        <MainStackNavigator />
      </Frame>
      <Alert />
    </>
  );
}

/** What the router draws inside its navigation container. */
export const createRootScreen = () => <RootScreen />;
