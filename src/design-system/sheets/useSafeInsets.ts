import { useContext } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the system's bars cover of the window, in points; nothing where no provider has measured it. */
export const useSafeInsets = () => useContext(SafeAreaInsetsContext) ?? NO_INSETS;
