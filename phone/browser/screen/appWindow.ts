/*
 * Starts the app in the page's root element and returns the means to change its launch properties
 * or close it. The app's entry module is imported for its effects, before openWindow can run.
 */
import '../../../src/config/theme/fonts/fontFallbacks.css';
import '../../../src/navigation/stacks/screensInPage.css';
import '../../../src/index.ts';
import { cloneElement, type ReactElement } from 'react';
import type { Root } from 'react-dom/client';
import { AppRegistry } from 'react-native';
import type { LaunchProperties } from '#/config/launch/launchTypes';

/**
 * Must equal the name under which the app registers itself, or the registry finds nothing to run.
 */
const appName = 'QuorvelSportsbookNative';

/** The library's own registry, which draws with React DOM. */
const registry = AppRegistry as unknown as {
  runApplication(name: string, start: { rootTag: HTMLElement | null; initialProps: LaunchProperties }): Root;
  getApplication(
    name: string,
    start: { initialProps: LaunchProperties },
  ): { element: ReactElement<{ rootTag?: unknown }> };
};

/** Opens the app's window. The answer hands it other properties, and closes it. */
export function openWindow(initialProps: LaunchProperties) {
  const rootTag = document.getElementById('root');
  const root = registry.runApplication(appName, { rootTag, initialProps });
  return {
    change(properties: LaunchProperties) {
      // Rendering into the same root updates the running app instead of opening a second one.
      const { element } = registry.getApplication(appName, { initialProps: properties });
      root.render(cloneElement(element, { rootTag }));
    },
    close: () => root.unmount(),
  };
}
