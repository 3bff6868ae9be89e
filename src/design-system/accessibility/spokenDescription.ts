/** What a screen reader says after a control's name; nothing that is seen. */
export const spokenDescription = (description: string | undefined) => ({ accessibilityHint: description });
