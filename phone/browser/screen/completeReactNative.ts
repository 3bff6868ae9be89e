import { type ReactElement, useContext } from 'react';
import {
  AccessibilityInfo,
  Alert,
  BackHandler,
  DeviceEventEmitter,
  Dimensions,
  Linking,
  NativeModules,
  Share,
  StatusBar,
  type StatusBarProps,
  StyleSheet,
  Text,
  type TextProps,
} from 'react-native';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext.js';
import type { Shell } from '../../modules/shell.ts';
import { pageCookies } from './pageCookies.ts';

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];

type TextComponent = { render(props: TextProps, ref: unknown): ReactElement };

/** A phone scales each text, unless the app says that it has done so. What stands within another text grows with it. */
function growTexts(textScale: number) {
  if (textScale === 1) return;
  const text = Text as unknown as TextComponent;
  const { render } = text;
  text.render = function GrowingText(props, ref) {
    const isWithinText = useContext(TextAncestorContext);
    if (isWithinText || props.allowFontScaling === false) return render(props, ref);
    const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
    return render({ ...props, style: [props.style, { fontSize: fontSize * textScale }] }, ref);
  };
}

/** What the library leaves out in a browser, as it works on Android. To be called before the app's first module loads. */
export function completeReactNative(shell: Shell) {
  Object.assign(NativeModules, shell.modules, { CookieStore: pageCookies });
  shell.events.subscribe(({ name, payload }) => DeviceEventEmitter.emit(name, payload));

  // The last wish counts, until it is taken back.
  const barWishes: StatusBarProps[] = [];
  function styleBar() {
    const isDark = barWishes.at(-1)?.barStyle === 'dark-content';
    shell.device.change({ barStyle: isDark ? 'dark-content' : 'light-content' });
  }
  StatusBar.pushStackEntry = (wish) => {
    barWishes.push(wish);
    styleBar();
    return wish;
  };
  StatusBar.popStackEntry = (wish) => {
    barWishes.splice(barWishes.indexOf(wish), 1);
    styleBar();
  };

  // The library takes everybody for a user of one.
  AccessibilityInfo.isScreenReaderEnabled = async () => false;

  growTexts(shell.device.value.textScale);

  // The library measures the window anew at each change, always with normal texts.
  const addTextScale = (window: object) => void Object.assign(window, { fontScale: shell.device.value.textScale });
  addTextScale(Dimensions.get('window'));
  Dimensions.addEventListener('change', ({ window }) => addTextScale(window));

  Alert.alert = async (title, message = '', buttons = [{ text: 'OK' }], options = {}) => {
    // The platform draws three at most.
    const shown = buttons.slice(0, 3);
    const labels = shown.map(({ text = '' }) => text);
    const pressed = await shell.alertWindows.ask(title, message, labels, options.cancelable);
    if (pressed === undefined) options.onDismiss?.();
    else shown[pressed]?.onPress?.();
  };

  // Another app would take the message.
  Share.share = async ({ message }) => {
    await shell.alertWindows.ask('Share', message ?? '', ['Send'], true);
    return { action: Share.sharedAction };
  };

  const backListeners = new Set<BackListener>();
  BackHandler.addEventListener = (_name, listener) => {
    backListeners.add(listener);
    return { remove: () => void backListeners.delete(listener) };
  };
  BackHandler.exitApp = () => shell.device.change({ isInForeground: false });
  DeviceEventEmitter.addListener('hardwareBackPress', (event) => {
    // The newest listener is asked first; the first one that says yes has dealt with it.
    if (![...backListeners].toReversed().some((listener) => listener(event))) BackHandler.exitApp();
  });

  Object.assign(Linking, shell.openedElsewhere.nativeModules.IntentAndroid, {
    addEventListener: (name: string, listener: (event: { url: string }) => void) =>
      DeviceEventEmitter.addListener(name, listener),
  });
}
