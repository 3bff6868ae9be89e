import { NativeModules } from 'react-native';
import { expect, test } from 'vitest';
import { nativeConstants } from './nativeConstants';

test.each([
  ['of the new architecture', { getConstants: () => ({ level: 34 }) }, 34],
  ['of an older shell', { level: 34 }, 34],
  ['that the shell lacks', undefined, undefined],
])('the constants of a module %s', (_kind, module, level) => {
  NativeModules.Constants = module;
  expect(nativeConstants<{ level: number }>('Constants').level).toBe(level);
  delete NativeModules.Constants;
});
