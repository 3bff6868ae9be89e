import type { Ref } from 'react';
import type { View } from 'react-native';

// Pages can place these, though they have no look: they draw nothing.
export const ChatInput = () => null;
export const ChatSubmitButton = (_props: { ref?: Ref<View> }) => null;
export const StraightCard = () => null;
export const SuggestedChatInput = () => null;
