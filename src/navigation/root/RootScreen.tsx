import { AppStateListener } from '../appState/AppStateListener';
import { Alert } from '../dialogs/Alert';
import { MainStackNavigator } from '../stacks/MainStackNavigator';

export function RootScreen() {
  return (
    <>
      <AppStateListener />
      <MainStackNavigator />
      <Alert />
    </>
  );
}

/** What the router draws inside its navigation container. */
export const createRootScreen = () => <RootScreen />;
