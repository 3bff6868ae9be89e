import { beforeEach, expect, test, vi } from 'vitest';
import { createTestStorage } from '#/config/storage/testStorage';
import { applyLaunchArguments, getLaunchArgumentsEnvironment } from './launchArguments';

const settings = vi.hoisted(() => ({ DEVELOPMENT_OVERRIDES: 'on' }));
vi.mock('#/config/settings/settings', () => ({ optionalSetting: (name: keyof typeof settings) => settings[name] }));
beforeEach(() => void (settings.DEVELOPMENT_OVERRIDES = 'on'));

test('a test run starts the app in its environment, and so do the runs after it', () => {
  const storage = createTestStorage();
  expect(applyLaunchArguments({}, storage)).toEqual({});
  const stack = { targetEnvironment: 'DEVSTACK', devstackName: 'mine' };
  expect(applyLaunchArguments(stack, storage)).toEqual({ runtimeEnv: 'DEVSTACK', devstackName: 'mine' });
  expect(applyLaunchArguments({}, storage)).toEqual({ runtimeEnv: 'DEVSTACK', devstackName: 'mine' });

  expect(applyLaunchArguments({ targetEnvironment: 'MOON' }, storage).runtimeEnv).toBe('DEVSTACK');
  expect(getLaunchArgumentsEnvironment()).toEqual({ targetEnvironment: 'MOON' });
  expect(applyLaunchArguments({ targetEnvironment: 'QA', devstackName: 'mine' }, storage)).toEqual({
    runtimeEnv: 'QA',
  });
});

test('nothing leads a build for customers to other services', () => {
  settings.DEVELOPMENT_OVERRIDES = '';
  const storage = createTestStorage({ QVRuntimeEnv: '{"target":"QA"}' });
  expect(applyLaunchArguments({ targetEnvironment: 'QA' }, storage)).toEqual({});
});
