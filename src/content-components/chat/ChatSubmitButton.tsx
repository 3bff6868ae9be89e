import type { Ref } from 'react';
import type { View } from 'react-native';

/** Has its name in the library, but no look: nothing is drawn. */
export const ChatSubmitButton = (_props: { ref?: Ref<View> }) => null;
