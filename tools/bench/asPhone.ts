// Import it before modules of the app: they find themselves on a phone, whose shell takes all events that it is told.
import { NativeModules } from 'react-native';

const listener = new Proxy({}, { get: () => () => undefined });
Object.assign(NativeModules, { ShellPlatform: { name: 'android' }, NativeEventLogger: listener });
