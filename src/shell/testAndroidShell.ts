import { NativeModules, StatusBar } from 'react-native';

/** Imported first, it makes all that a test draws that of an Android phone. */
Object.assign(NativeModules, { ShellPlatform: { name: 'android' } });
Object.assign(StatusBar, { pushStackEntry: (wish: object) => wish, popStackEntry: () => undefined });
