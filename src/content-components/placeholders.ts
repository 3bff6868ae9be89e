import type { Ref } from 'react';
import type { View } from 'react-native';

// Promised to pages to come, which can already place them. They draw nothing before they have a look.
export const ChatInput = () => null;
export const ChatSubmitButton = (_props: { ref?: Ref<View> }) => null;
export const StraightCard = () => null;
export const SuggestedChatInput = () => null;
