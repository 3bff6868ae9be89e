import { AppStateListener } from '../appState/AppStateListener';
import { MainStackNavigator } from '../stacks/MainStackNavigator';

export function RootScreen() {
  return (
    <>
      <AppStateListener />
      <MainStackNavigator />
    </>
  );
}

/** What the router draws inside its navigation container. */
export const createRootScreen = () => <RootScreen />;
