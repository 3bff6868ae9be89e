/** Fails where the browser doesn't let the page. */
export const copyText = async (text: string): Promise<void> => navigator.clipboard.writeText(text);
