import { NativeModules } from 'react-native';

/** The shell's module of that name; nothing on a shell that lacks it and in a plain browser. */
export function nativeModule<Module>(name: string): Module | undefined {
  return (NativeModules[name] as Module | null | undefined) ?? undefined;
}
