/*
 * Starts the app in the page's root element and returns a function that draws it again with other
 * properties. The imports without names are there for their effects: the styles apply and the
 * app's entry runs before runApp can be called.
 */
import '../../../src/config/theme/fonts/fontFallbacks.css';
import '../../../src/navigation/stacks/screensInPage.css';
import '../../../src/index.ts';
import { cloneElement, type ReactElement } from 'react';
import type { Root } from 'react-dom/client';
import { AppRegistry } from 'react-native';
import type { LaunchProperties } from '#/config/launch/launchTypes';

/**
 * The registry finds the app by this name alone, so it must match the one the app registers.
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

/** Starts the app. The answer hands it other properties while it runs. */
export function runApp(initialProps: LaunchProperties) {
  const rootTag = document.getElementById('root');
  const root = registry.runApplication(appName, { rootTag, initialProps });
  return (properties: LaunchProperties) => {
    // These properties replace the earlier ones and are not merged with them, so callers pass the
    // full set.
    const { element } = registry.getApplication(appName, { initialProps: properties });
    // Using the same root updates the running app instead of mounting a second one. The root tag
    // is added by hand, as getApplication isn't given it.
    root.render(cloneElement(element, { rootTag }));
  };
}
