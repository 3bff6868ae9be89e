import type { TextInputProps } from 'react-native';

export type FocusProps = Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus'>;

/** Phones do it by themselves. */
export const selectOnFocus = (props: FocusProps): FocusProps => props;
