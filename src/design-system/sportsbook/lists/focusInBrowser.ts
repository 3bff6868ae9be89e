import { isWeb } from '#/config/platform/platformChecks';

/** A browser scrolls to a field that gets the focus. A list that sends the keyboard away would take it back at once. */
export const focusInBrowser = isWeb ? ({ keyboardDismissMode: 'none' } as const) : undefined;
