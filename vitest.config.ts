import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig, type TestProjectInlineConfiguration } from 'vitest/config';
import { builtTests } from './tools/builtTests.ts';
import { findChromium, forShortRuns } from './tools/chromium.ts';
import { sortTests } from './tools/sortTests.ts';
import { reactNativeInBrowser } from './tools/viteShared.ts';

const app = reactNativeInBrowser(false);

const unitTests = sortTests('.test.ts');
const screenTests = sortTests('.test.tsx');

function unit(test: TestProjectInlineConfiguration['test']) {
  return mergeConfig(app, {
    test: {
      // The sports world plays on for days in some of them, beside everything else that runs.
      testTimeout: 300_000,
      hookTimeout: 300_000,
      environment: 'node',
      setupFiles: ['./tools/unitSetup.ts'],
      server: { deps: { inline: [/react-native/, /@react-navigation/] } },
      ...test,
    },
  });
}

function screen(test: TestProjectInlineConfiguration['test']) {
  return {
    test: {
      testTimeout: 30_000,
      // The browser tells a page of its new size, or a picture of its source, a moment later on a busy machine.
      retry: 1,
      expect: { poll: { timeout: 10_000 } },
      setupFiles: ['./tools/screenSetup.ts'],
      browser: {
        enabled: true,
        headless: true,
        screenshotFailures: false,
        provider: playwright({ launchOptions: { executablePath: findChromium(), args: [forShortRuns] } }),
        instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
      },
      ...test,
    },
  };
}

export default defineConfig({
  test: {
    // Counts for the projects, too: a busy machine takes its time to open so many pages.
    browser: { connectTimeout: 300_000 },
    projects: [
      unit({
        name: 'unit',
        include: unitTests.plain,
        isolate: false,
      }),
      unit({ name: 'unit-replacing', include: unitTests.replacing }),
      {
        test: {
          name: 'walks',
          environment: 'node',
          include: ['{e2e,phone}/**/*.walk.ts'],
          // They take seconds; on a machine with much else to do, minutes.
          testTimeout: 300_000,
          hookTimeout: 300_000,
          expect: { poll: { timeout: 20_000 } },
          // Games go on while a walk looks at them: now and then a market closes under its finger.
          retry: 1,
          maxWorkers: 7,
          // After the tests of the same folder, which have as many workers as the machine allows.
          sequence: { groupOrder: 1 },
          // So that they share a browser.
          isolate: false,
        },
        resolve: app.resolve,
      },
      // `npm test` has them built: else each file would load hundreds of modules, one by one, anew.
      mergeConfig(
        process.env.BUILT_TESTS ? builtTests : app,
        screen({
          name: 'screen',
          include: screenTests.plain,
        }),
      ),
      mergeConfig(app, screen({ name: 'screen-replacing', include: screenTests.replacing })),
    ],
  },
});
